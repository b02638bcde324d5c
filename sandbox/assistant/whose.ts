import { wordsIn } from '../care/search/spelling';
import { peopleFor } from '../care/team/people';
import { openDelegation } from '../members/openPlan';
import type { Asking } from './speech';

type PersonOnPlan = ReturnType<typeof peopleFor>[number];

const said = (text: string, ...names: string[]) => names.some(name => wordsIn(text).includes(name));

/** How members speak of somebody on their plan. */
const isCalled = (text: string, { firstName, relationship, sex }: PersonOnPlan) =>
  wordsIn(firstName).some(name => said(text, name, `${name}s`)) ||
  (relationship === 'CHILD'
    ? said(text, 'child', 'children', 'kid', 'kids', 'baby', 'hijos', 'ninos', 'bebe') ||
      (sex === 'F'
        ? said(text, 'daughter', 'daughters', 'girl', 'hija', 'hijas', 'nina')
        : said(text, 'son', 'sons', 'boy', 'hijo', 'nino'))
    : said(text, 'partner', 'spouse', 'pareja', 'conyuge') ||
      (sex === 'F' ? said(text, 'wife', 'esposa', 'mujer') : said(text, 'husband', 'esposo', 'marido')));

/** Whom a question is about: those on the plan whom it names, or else the member, or whoever they act for. */
export function peopleMeant(asking: Asking) {
  const people = peopleFor(asking);
  const others = people.filter(person => !person.isSelf && isCalled(asking.text, person));
  return others.length ? others : people.filter(({ isSelf }) => isSelf);
}

/** Their name, where "you" would be somebody else. */
export const nameFor = (asking: Asking, { isSelf, firstName }: PersonOnPlan) =>
  isSelf && !openDelegation(asking) ? undefined : firstName;
