import type { Language } from '../../src/services/member/session';
import { phones } from '../../src/texts/phones';
import type { KindName } from '../members/kindsOfCare';
import { openPlan } from '../members/openPlan';
import { isDigital } from '../members/plans';
import { words } from '../words';
import { type Answer, type Asking, link, say } from './speech';

export interface Topic {
  /** How members ask for it, in either language. */
  asked: string;
  answer: (asking: Asking) => Answer;
  /** Is no question for a plan that has ended, or for one that pays for teeth alone. */
  needs?: 'cover' | 'medical cover';
  /** Nothing for whoever may only look at somebody's plan. */
  isChange?: boolean;
  /** Names care, or what else has a price of its own. */
  isCare?: boolean;
  /** The care whose price is told. */
  kind?: KindName;
  /** Is told where no care is named. */
  isGeneral?: boolean;
  /** Tells how to reach the plan, which is no help to somebody who isn't well. */
  isOffice?: boolean;
  /** Names who helps somebody who isn't well. */
  isHelp?: boolean;
}

/** An answer in both languages. */
export const told = (en: string, es: string) => {
  const text = words(en, es);
  return ({ language }: { language: Language }): Answer => [say(text[language])];
};

const { memberServices } = phones;

/** What one of us does together with the member. */
export const byPhone = (en: string, es: string) =>
  told(
    `${en} Call *${memberServices.number}*, ${memberServices.hours.en}`,
    `${es} Llame al *${memberServices.number}*, ${memberServices.hours.es}`,
  );

type Told = Topic['answer'];

/** Some pages are only on the digital platform. */
export const whereDigital =
  (answer: Told, otherwise: Told): Told =>
  asking => {
    const plan = openPlan(asking);
    return (plan && isDigital(plan) ? answer : otherwise)(asking);
  };

/** The same with a page to open: its words stand where the text says 001. */
export const leadsTo =
  (target: string, en: [text: string, page: string], es: [text: string, page: string], hasTerms = false) =>
  ({ language }: { language: Language }): Answer => {
    const [text, page] = { en, es }[language];
    return [say(text, { links: [link(1, page, target, hasTerms)] })];
  };
