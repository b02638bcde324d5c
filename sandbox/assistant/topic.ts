import type { Language } from '../../src/services/member/session';
import { phones } from '../../src/texts/phones';
import type { KindName } from '../members/kindsOfCare';
import { openPlan } from '../members/openPlan';
import { isDigital } from '../members/plans';
import { words } from '../words';
import { type Answer, type Asking, link, say } from './speech';

export interface Topic {
  /** How members ask for it, in both languages. */
  asked: string;
  answer: (asking: Asking) => Answer;
  /** The question makes no sense for plans without this: ended plans cover nothing, dental plans no medical care. */
  needs?: 'cover' | 'medical cover';
  /** Not available to those who may only view somebody's plan. */
  isChange?: boolean;
  /** The topic is a kind of care, or something else with a price of its own. */
  isCare?: boolean;
  /** The kind of care whose price is the answer. */
  kind?: KindName;
  /** Only used if no kind of care is mentioned. */
  isGeneral?: boolean;
  /** The answer says how to reach the plan, which doesn't help somebody who isn't well. */
  isOffice?: boolean;
  /** The answer says who can help somebody who isn't well. */
  isHelp?: boolean;
}

/** The same answer for everybody, in both languages. */
export const told = (en: string, es: string) => {
  const text = words(en, es);
  return ({ language }: { language: Language }): Answer => [say(text[language])];
};

const { memberServices } = phones;

/** For things that members can only do together with us, by phone. */
export const byPhone = (en: string, es: string) =>
  told(
    `${en} Call *${memberServices.number}*, ${memberServices.hours.en}`,
    `${es} Llame al *${memberServices.number}*, ${memberServices.hours.es}`,
  );

type Told = Topic['answer'];

/** Some pages only exist on the digital platform. */
export const whereDigital =
  (answer: Told, otherwise: Told): Told =>
  asking => {
    const plan = openPlan(asking);
    return (plan && isDigital(plan) ? answer : otherwise)(asking);
  };

/** An answer with a link to a page. Its name replaces the 001 in the text. */
export const leadsTo =
  (target: string, en: [text: string, page: string], es: [text: string, page: string], hasTerms = false) =>
  ({ language }: { language: Language }): Answer => {
    const [text, page] = { en, es }[language];
    return [say(text, { links: [link(1, page, target, hasTerms)] })];
  };
