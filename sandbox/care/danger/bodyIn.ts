import { listOf } from '../../table';
import { isAboutPlan, type Matcher, matcherOf } from './matchers';
import { telling } from './telling';

/** Pain, other symptoms, and parts of the body. */
const AILS = listOf(
  'PAIN, BREATH, BLOOD, BLEED, FEVER, SWELL, SICK, SPOTS, NUMB, SHAKE, FELL, BURN, BITTEN, STUNG, CONFUSED',
).map(matcherOf);
const PARTS = listOf('PART, HEAD, HEART, CHEST, BELLY, THROAT, FACE, EYES, LIMB, BONE, TESTICLE').map(
  matcherOf,
);
const MAY_AIL = [...PARTS, ...listOf('PREGNANT, PILLS').map(matcherOf)];

const hasAny = (words: readonly string[], kinds: readonly Matcher[]) =>
  kinds.some(isMeant => words.some(isMeant));

/** How a question or a wish starts. */
const ASKS =
  /^(hi |hello |hola )?(how|what|whats|where|who|which|when|can|could|do|does|is|are|should|will|i (want|need|would like|have a question)|como|que|cual|donde|quien|cuando|cada cuanto|hay|puedo|puede|debo|quiero|necesito|busco|tengo una pregunta)\b/;

/**
 * Whether somebody says how they are instead of asking about their plan, or only names a part of the body that may be
 * fine: "What is good for my back?"
 */
export function bodyIn(text: string): 'ails' | 'named' | undefined {
  const words = telling(text);
  if (isAboutPlan(words)) return undefined;
  if (hasAny(words, AILS)) return 'ails';
  if (!hasAny(words, MAY_AIL)) return undefined;
  return ASKS.test(words.join(' ')) ? 'named' : 'ails';
}

const HOW_IT_IS =
  /\b(my|his|her) \w+( \w+)? (is|are|feels?|looks?|turned)\b|\bwhy (is|are|do|does) (my|his|her)\b|\b(mis?|sus?) \w+( \w+)? (esta|estan|se ven?|se sienten?)\b/;

/** "My toe is purple" isn't a question about prices. */
export function tellsHowItIs(text: string) {
  const words = telling(text);
  return !isAboutPlan(words) && hasAny(words, PARTS) && HOW_IT_IS.test(words.join(' '));
}
