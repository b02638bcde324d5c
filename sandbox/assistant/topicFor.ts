import { specialtiesFor } from '../care/search/meanings';
import { wordsIn } from '../care/search/spelling';
import { listOf } from '../table';
import type { Words } from '../words';
import { asksForOutside } from './carePrice';
import { choices } from './choices';
import { examplesOf, type Match } from './examples';
import type { Topic } from './topic';
import { account } from './topics/account';
import { card } from './topics/card';
import { care } from './topics/care';
import { changes } from './topics/changes';
import { claims } from './topics/claims';
import { doctors } from './topics/doctors';
import { events } from './topics/events';
import { family } from './topics/family';
import { payments } from './topics/payments';
import { plan } from './topics/plan';
import { renewal } from './topics/renewal';
import { talk } from './topics/talk';

/** If two fit equally well, the first one is used. */
const topics = [
  ...card,
  ...plan,
  ...claims,
  ...doctors,
  ...payments,
  ...account,
  ...changes,
  ...family,
  ...renewal,
  ...events,
  ...talk,
  ...care,
];

const find = examplesOf(topics.map(topic => [topic, listOf(topic.asked)]));

const likeliest = (matches: readonly Match<Topic>[]) =>
  matches.reduce<Match<Topic> | undefined>(
    (one, other) => (one && one.score >= other.score ? one : other),
    undefined,
  );

/** The topic that the text is about, if that is certain. */
export const topicIn = (text: string) => likeliest(find(text).filter(({ isMeant }) => isMeant))?.entry;

const MOST_CHOICES = 3;
/** With a lower score, any likeness is an accident. */
const NEAR = 0.15;

let offered: ReadonlyMap<Topic | undefined, Words> | undefined;

/** Suggestions that are similar to the text, starting with the most similar. */
export function choicesNear(text: string): Words[] {
  offered ??= new Map(choices.map(choice => [topicIn(choice.en), choice]));
  const found = find(text)
    .filter(({ score }) => score >= NEAR)
    .sort((one, other) => other.score - one.score);
  return [...new Set(found.map(({ entry }) => entry))]
    .flatMap(topic => offered?.get(topic) ?? [])
    .slice(0, MOST_CHOICES);
}

const ASKS_FOR_COVERAGE =
  /\b(cover|cubr|cubiert|(plan|insurance|you) pays? for\b|(plan|seguro) (me |nos )?paga\b|paga (mi|el|su) (plan|seguro)\b)/i;
const ASKS_FOR_PRICE =
  /\b(cost|price|how much|charge|free\b|copay|coinsurance|cuesta|costo|precio|cuanto|cuánto|cobra|gratis|copago|coseguro)/i;
export const asksForPrice = (text: string) =>
  ASKS_FOR_COVERAGE.test(text) || ASKS_FOR_PRICE.test(text) || asksForOutside(text);

/**
 * If somebody asks about coverage or prices, naming a kind of care is enough: "Do you cover acupuncture for back pain?"
 * is about acupuncture.
 */
const careIn = (text: string) =>
  asksForPrice(text)
    ? likeliest(find(text).filter(({ entry, isWhole }) => isWhole && entry.isCare))?.entry
    : undefined;

/** The kind of care that the text mentions, whatever else it says. */
export const kindNamedIn = (text: string) =>
  likeliest(find(text).filter(({ entry, isWhole, isMeant }) => entry.kind && (isWhole || isMeant)))?.entry
    .kind;

const LOOKS_FOR_SOMEBODY =
  /\b(near|find|looking for|speaks?|takes? my|accepts?|busco|buscar|cerca|hable|acepte|atienda)\b/i;
/** Shorter words have too many other meanings: "card" isn't "cardiology". */
const SHORTEST_PROFESSION = 6;

/** "A pediatrician that speaks Spanish" isn't about languages, "a therapist who takes my plan" isn't about plans. */
const looksForSomebody = (text: string) =>
  LOOKS_FOR_SOMEBODY.test(text) &&
  !asksForPrice(text) &&
  wordsIn(text).some(
    word => word.length >= SHORTEST_PROFESSION && (specialtiesFor(word)[0]?.score ?? 0) >= 0.95,
  );

/** What people ask about care other than its price, and the question with the right answer. */
const BESIDES_PRICE = [
  [
    /\b(den(y|ied)|refused|rejected|(didn.?t|did not) (pay|cover)|denegaron|negaron|rechazaron|no (me )?(cubrieron|pagaron))\b/i,
    'claim denied',
  ],
  [/\b(referral|referido|referencia|remisi[oó]n|permiso)\b/i, 'need a referral'],
  [/\b((in|my|your|the) network|(en|de) (la|mi|su) red)\b/i, 'in network'],
] as const;

const AUTOPAY = /auto.?pay|(pay|charg|pag|cobr).*autom[aá]tic|autom[aá]tic.*(pay|charg|pag|cobr)/i;
const NO_MORE =
  /\b(turn(ed|ing)? .*off|stop|cancel|disable|deactivate|remove|end|quit|don.?t want|no longer|quit[aeo]|desactiv|det[eé]n|detengo|par[ae]|suspend|dej[ae]|(ya )?no (lo )?quiero)/i;
const BILLED = /\b(claims?|charge[sd]?|visits?|reclam\w+|cobr\w+|consultas?)\b/i;
const NOT_MINE =
  /\b(don.?t (know|recogni[sz]e)|never (had|went|made|saw|got)|(not|isn.?t|aren.?t) mine|no (re)?conozco|nunca (fui|tuve|hice)|no (es|son) m[ií]os?)\b/i;

const ARRIVED = /\b(lleg[oó]|entr[oó]|recibieron)/i;
const PAYMENT = /\b(mi|el) pago\b/i;

/** The words "can see" tell little by themselves, so this would only ask who is on the plan. */
const WHO_SEES = /\b(who (else )?can see|qui[eé]n(es)? (m[aá]s )?(pueden? ver|ven?))\b/i;
const PLAN = /\b(plan|insurance|seguro)\b/i;
/** "Stop sharing my plan" doesn't end the plan. */
const SEES_MINE =
  /\b(see(ing)?|shar(e|ing)|access to|vean?|viendo|compart\w+|acceso a) (my|mi|mis) (plan|account|claims|cuenta|reclam\w+)/i;

/** Pairs of words that make the meaning certain, whatever else the text says. */
const TOGETHER = [
  [AUTOPAY, NO_MORE, 'turn off autopay'],
  [BILLED, NOT_MINE, 'fraud'],
  [ARRIVED, PAYMENT, 'past payments'],
  [WHO_SEES, PLAN, 'who sees my plan'],
  [SEES_MINE, NO_MORE, 'who sees my plan'],
] as const;

/** Looks for other questions about care first: "You denied my physical therapy" doesn't ask what therapy costs. */
function meantBy(text: string) {
  const surely = TOGETHER.find(([one, other]) => one.test(text) && other.test(text))?.[2];
  if (surely) return topicIn(surely);
  const topic = topicIn(text);
  if (topic?.isHelp || topic?.isGeneral || asksForOutside(text)) return careIn(text) ?? topic;
  const question = BESIDES_PRICE.find(([words]) => words.test(text))?.[1];
  return topic?.isCare && question ? topicIn(question) : topic;
}

/** The topic that somebody means, however they say it. */
export const topicFor = (text: string) =>
  looksForSomebody(text) ? topicIn('find a doctor') : (meantBy(text) ?? careIn(text));
