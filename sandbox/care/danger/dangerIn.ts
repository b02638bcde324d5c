import { longAgo } from './kindsOfWords';
import { fits, isAboutPlan, matcherOf } from './matchers';
import { type Danger, signs, worries } from './signs';
import { telling } from './telling';

const tests = signs.map(sign => ({ sign, parts: sign.parts.map(matcherOf) }));

const testsOfWorry = worries.map(parts => parts.map(matcherOf));

/** Somebody isn't well, or wants no more, whatever else they ask: it comes before money and papers. */
export function tellsOfWorry(text: string) {
  const words = telling(text);
  if (longAgo.test(words.join(' '))) return false;
  return (
    testsOfWorry.some(parts => fits(words, parts)) ||
    tests.some(({ sign, parts }) => sign.danger !== 'emergency' && fits(words, parts))
  );
}

/** Money, papers, appointments or the app. */
export const asksAboutPlan = (text: string) => isAboutPlan(telling(text));

interface Found {
  danger: Danger;
  /** The words ask about money, papers or the app too. */
  asksMore: boolean;
}

/** Whether somebody's words tell of danger, and of which. */
export function dangerIn(text: string): Found | undefined {
  const words = telling(text);
  const asksMore = isAboutPlan(words);
  const canWait = asksMore || longAgo.test(words.join(' '));
  const found = tests.find(({ sign, parts }) => (sign.isSure || !canWait) && fits(words, parts));
  return found && { danger: found.sign.danger, asksMore };
}
