import { longAgo } from './kindsOfWords';
import { fits, isAboutPlan, matcherOf } from './matchers';
import { type Danger, signs, worries } from './signs';
import { telling } from './telling';

const tests = signs.map(sign => ({ sign, parts: sign.parts.map(matcherOf) }));

const testsOfWorry = worries.map(parts => parts.map(matcherOf));

/** Whether somebody isn't well, or doesn't want to live. This comes before any question about money or documents. */
export function tellsOfWorry(text: string) {
  const words = telling(text);
  if (longAgo.test(words.join(' '))) return false;
  return (
    testsOfWorry.some(parts => fits(words, parts)) ||
    tests.some(({ sign, parts }) => sign.danger !== 'emergency' && fits(words, parts))
  );
}

/** Whether the text is about money, documents, appointments or the app. */
export const asksAboutPlan = (text: string) => isAboutPlan(telling(text));

interface Found {
  danger: Danger;
  /** Whether the text also asks about money, documents, appointments or the app. */
  asksMore: boolean;
}

/** The danger that somebody's words are a sign of, if any. */
export function dangerIn(text: string): Found | undefined {
  const words = telling(text);
  const asksMore = isAboutPlan(words);
  const canWait = asksMore || longAgo.test(words.join(' '));
  const found = tests.find(({ sign, parts }) => (sign.isSure || !canWait) && fits(words, parts));
  return found && { danger: found.sign.danger, asksMore };
}
