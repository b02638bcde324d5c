import { likeness, wordsIn } from '../care/search/spelling';
import { words } from '../care/table';
import { goOnPaying } from './paying';
import { type Answer, type Asking, say } from './speech';
import { statementsFor } from './statements';
import { account } from './topics/account';
import { claims } from './topics/claims';
import { doctors, makeMyPCP } from './topics/doctors';
import { payments, startAutopay } from './topics/payments';
import { plan } from './topics/plan';
import { askFeedback, handOver, stillThere, talk } from './topics/talk';
import { urgentAnswer } from './urgent';

const topics = [...plan, ...claims, ...doctors, ...payments, ...account, ...talk];

const known = topics.map(topic => ({ topic, words: [...new Set(wordsIn(topic.about))] }));

/** A word that few topics share tells more. */
const rarity = (word: string) => 1 / known.filter(({ words }) => words.includes(word)).length;

/** Say that something is asked, not what. */
const ASKING = new Set(
  wordsIn(
    'a an the is are was it this that there please where whats how show tell see could would like does did give get i ' +
      'you to of for on in and donde el la los las un una como muestra muestrame mostrar ver quisiera dame hay esta ' +
      'este eso favor de del en y my mi mis',
  ),
);

/** Less than this is a likeness by chance. */
const LIKE = 0.7;
const ENOUGH = 0.3;

function tells(typed: string, words: readonly string[]) {
  const found = words.map(word => {
    const like = likeness(typed, word);
    return like >= LIKE ? like * rarity(word) : 0;
  });
  return Math.max(...found);
}

/** What somebody means, however they put it, with a slip or two. */
function topicOf(text: string) {
  const typed = wordsIn(text).filter(word => !ASKING.has(word));
  const scores = known.map(({ topic, words }) => ({
    topic,
    score: typed.reduce((sum, word) => sum + tells(word, words), 0),
  }));
  const best = scores.reduce((one, other) => (other.score > one.score ? other : one));
  return best.score >= ENOUGH ? best.topic : undefined;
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
  const { text, language } = asking;
  const signal = SIGNALS[text];
  if (signal) return signal(asking);
  const urgent = urgentAnswer(asking);
  if (urgent) return urgent;
  const payment = goOnPaying(asking);
  if (payment) return payment;
  if (ACCEPTED.test(text)) return startAutopay(asking);
  if (EMAIL.test(text))
    return [say(words(`It is on its way to ${text}.`, `Va en camino a ${text}.`)[language])];
  return (topicOf(text)?.answer ?? handOver)(asking);
}
