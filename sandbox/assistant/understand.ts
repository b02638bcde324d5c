import { isOneAddress } from '../account/books';
import { conditions } from '../care/conditions';
import { bodyIn, tellsHowItIs } from '../care/danger/bodyIn';
import { asksAboutPlan, tellsOfWorry } from '../care/danger/dangerIn';
import { mayPay } from '../payments/books';
import { chatForms as english } from '../texts/en/assistantForms';
import { chatForms as spanish } from '../texts/es/assistantForms';
import { startAutopay } from './autopay';
import { examplesOf } from './examples';
import { tell } from './forPlan';
import { goOnPaying } from './paying';
import type { Answer, Asking } from './speech';
import { SEVERAL, spokenLanguage } from './spokenLanguage';
import { statementsFor } from './statements';
import { asksForPrice, choicesNear, topicFor, topicIn } from './topicFor';
import { sendSummary } from './topics/account';
import { doctorOrNurse, makeMyPCP, nurseFirst, nurseOrDoctor } from './topics/doctors';
import { benefits } from './topics/plan';
import { askFeedback, notSure, stillThere } from './topics/talk';
import { urgentAnswer } from './urgent';

const findIllness = examplesOf(conditions.map(({ name, calls }) => [name, [name.en, name.es, ...calls]]));
const namesIllness = (text: string) =>
  !asksAboutPlan(text) && findIllness(text).some(({ isWhole }) => isWhole);

/** An office closes every day, but a throat that closes is an emergency. */
const CLOSES = /\b(clos|cierr)\w*/gi;

/** People who aren't well are first told whom to call. If the meaning isn't clear, the assistant doesn't guess. */
function answerFor(asking: Asking): Answer {
  const { text } = asking;
  const found = topicFor(text);
  const isAboutBody =
    (found?.isCare && !asksForPrice(text) && tellsHowItIs(text)) ||
    (found?.isOffice && bodyIn(text.replace(CLOSES, '')) === 'ails');
  const meant = isAboutBody ? undefined : found;
  // Those who may only view somebody's plan can still pay for them as guests.
  const topic =
    meant?.answer === topicIn('pay my bill')?.answer && !mayPay(asking)
      ? topicIn('pay for somebody else')
      : meant;
  const isWorried = tellsOfWorry(text);
  const own = { ...asking, language: spokenLanguage(text, asking.language, isWorried ? 1 : SEVERAL) };
  if (topic) return [...(isWorried && !topic.isHelp ? nurseFirst(own) : []), ...tell(topic, asking)];
  if (isWorried) return nurseOrDoctor(own);
  if (asksForPrice(text) && asksAboutPlan(text)) return tell(benefits, asking);
  const body = bodyIn(text);
  if (body === 'ails') return nurseOrDoctor(own);
  return body || namesIllness(text) ? doctorOrNurse(own) : notSure(own, choicesNear(text));
}

/** Messages that the app sends by itself. */
const SIGNALS: Readonly<Record<string, (asking: Asking) => Answer>> = {
  '/IdleTimeout': stillThere,
  Feedback: askFeedback,
  makeMyPCP,
  MonthlyStmt: statementsFor,
};

const ACCEPTANCES = [english, spanish].map(forms => forms.title_termsAndConditions_accept);

export function answerTo(asking: Asking): Answer {
  const { text } = asking;
  if (Object.hasOwn(SIGNALS, text)) return SIGNALS[text]?.(asking) ?? [];
  // Data from forms and cards isn't written by the member.
  const urgent = asking.custom ? undefined : urgentAnswer(asking);
  if (urgent) {
    // "The claim for my chest pain" may be about a pain that is over.
    const topic = urgent.asksMore ? topicIn(text) : undefined;
    return topic ? [...urgent.answer, ...tell(topic, asking)] : urgent.answer;
  }
  const payment = goOnPaying(asking);
  if (payment) return payment;
  if (ACCEPTANCES.includes(text)) return startAutopay(asking);
  if (isOneAddress(text)) return sendSummary(asking);
  return answerFor(asking);
}
