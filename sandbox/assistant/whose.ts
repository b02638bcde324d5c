import { wordsIn } from '../care/search/spelling';
import { peopleFor } from '../care/team/people';
import { openDelegation } from '../members/openPlan';
import type { Asking } from './speech';

type PersonOnPlan = ReturnType<typeof peopleFor>[number];

const said = (text: string, ...names: string[]) => names.some(name => wordsIn(text).includes(name));

/** Whether the text mentions this person, by name or by relationship. */
const isCalled = (text: string, { firstName, relationship, sex }: PersonOnPlan) =>
  wordsIn(firstName).some(name => said(text, name, `${name}s`)) ||
  (relationship === 'CHILD'
    ? said(text, 'child', 'children', 'kid', 'kids', 'baby', 'hijos', 'ninos', 'bebe') ||
      (sex === 'F'
        ? said(text, 'daughter', 'daughters', 'girl', 'hija', 'hijas', 'nina')
        : said(text, 'son', 'sons', 'boy', 'hijo', 'nino'))
    : said(text, 'partner', 'spouse', 'pareja', 'conyuge') ||
      (sex === 'F' ? said(text, 'wife', 'esposa', 'mujer') : said(text, 'husband', 'esposo', 'marido')));

/** The people on the plan whom a question mentions, or else the member, or the person whom they help. */
export function peopleMeant(asking: Asking) {
  const people = peopleFor(asking);
  const others = people.filter(person => !person.isSelf && isCalled(asking.text, person));
  return others.length ? others : people.filter(({ isSelf }) => isSelf);
}

/** The name to use for a person, unless the answer can say "you". */
export const nameFor = (asking: Asking, { isSelf, firstName }: PersonOnPlan) =>
  isSelf && !openDelegation(asking) ? undefined : firstName;
