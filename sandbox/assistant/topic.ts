import type { Language } from '../../src/services/member/session';
import { phones } from '../../src/texts/phones';
import { words } from '../care/table';
import { hasEnded } from '../members/cover';
import { openPlan } from '../members/openPlan';
import { isDigital } from '../members/plans';
import { type Answer, type Asking, link, say } from './speech';

export interface Topic {
  /** How members ask for it, in either language. */
  asked: string;
  answer: (asking: Asking) => Answer;
}

/** An answer in both languages. */
export const told = (en: string, es: string) => {
  const text = words(en, es);
  return ({ language }: { language: Language }): Answer => [say(text[language])];
};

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

const planOver = leadsTo(
  'SupportScreen',
  [
    `Your plan has ended, so it pays for no more care. To find a new one, see 001 or call *${phones.advisors.number}*.`,
    'Support',
  ],
  [
    `Su plan ya terminó, así que no paga más atención. Para buscar otro, vea 001 o llame al *${phones.advisors.number}*.`,
    'Ayuda',
  ],
);

/** For what only a plan that pays can promise. */
export const whileCovered =
  (answer: Told): Told =>
  asking =>
    (hasEnded(asking) ? planOver : answer)(asking);
