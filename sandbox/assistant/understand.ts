import { listOf } from '../care/table';
import { startAutopay } from './autopay';
import { examplesOf } from './examples';
import { goOnPaying } from './paying';
import type { Answer, Asking } from './speech';
import { statementsFor } from './statements';
import { account, sendSummary } from './topics/account';
import { care } from './topics/care';
import { changes } from './topics/changes';
import { claims } from './topics/claims';
import { doctors, makeMyPCP } from './topics/doctors';
import { payments } from './topics/payments';
import { coverage, plan } from './topics/plan';
import { askFeedback, handOver, stillThere, talk } from './topics/talk';
import { urgentAnswer } from './urgent';

const topics = [...plan, ...claims, ...doctors, ...payments, ...account, ...changes, ...talk, ...care];

const find = examplesOf(topics.map(topic => [topic, listOf(topic.asked)]));

/** Less than this is a likeness by chance. */
const ENOUGH = 0.3;

const ASKS_FOR_COVERAGE = /\b(cover|cubr|cubiert)/i;

/** What somebody means, however they put it. */
function answerFor(text: string) {
  const best = find(text).reduce((one, other) => (other.score > one.score ? other : one));
  if (best.score >= ENOUGH) return best.entry.answer;
  return ASKS_FOR_COVERAGE.test(text) ? coverage : handOver;
}

/** What the app says without the member typing it. */
const SIGNALS: Readonly<Record<string, (asking: Asking) => Answer>> = {
  '/IdleTimeout': stillThere,
  Feedback: askFeedback,
  makeMyPCP,
  MonthlyStmt: statementsFor,
};

const EMAIL = /^\S+@\S+$/;
const ACCEPTED = /^(i accept the terms|acepto las condiciones)$/i;

export function answerTo(asking: Asking): Answer {
  const { text } = asking;
  const signal = SIGNALS[text];
  if (signal) return signal(asking);
  // What a form or a card sends are no words of the member.
  const urgent = asking.custom ? undefined : urgentAnswer(asking);
  // "The claim for my chest pain" may be one that is over.
  if (urgent) return urgent.asksMore ? [...urgent.answer, ...answerFor(text)(asking)] : urgent.answer;
  const payment = goOnPaying(asking);
  if (payment) return payment;
  if (ACCEPTED.test(text)) return startAutopay(asking);
  if (EMAIL.test(text)) return sendSummary(asking);
  return answerFor(text)(asking);
}
