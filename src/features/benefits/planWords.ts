import { plain } from '@/format/plain';
import type { EverydayWords } from '@/texts/benefits';
import type { Benefit } from './records';

/** From so many letters on, a word is known before it is finished. */
const ENOUGH = 4;

/** "Blood" is in "Long-term blood sugar". */
const isIn = (typed: string, { label }: Benefit) => ` ${plain(label)}`.includes(` ${typed}`);

/** What the plan calls that which a member looks for: "vision" for "glasses". Other words stay as they are. */
export function planWords(
  wanted: string,
  everydayWords: readonly EverydayWords[],
  categories: readonly Benefit[],
) {
  const known = everydayWords.flatMap(({ planWord, words }) =>
    words.map(word => ({ word: plain(word), planWord })),
  );
  const typed = plain(wanted);
  const whole = known.find(({ word }) => word === typed);
  if (whole) return whole.planWord;
  const isOfThePlan = (text: string) =>
    categories.some(category => [category, ...category.childBenefit].some(one => isIn(plain(text), one)));
  if (isOfThePlan(wanted)) return wanted;
  const begun = known.find(({ word }) => typed.length >= ENOUGH && word.startsWith(typed));
  if (begun) return begun.planWord;
  const inParts = wanted
    .split(' ')
    .map(
      part =>
        (isOfThePlan(part) ? undefined : known.find(({ word }) => word === plain(part)))?.planWord ?? part,
    )
    .join(' ');
  const names = (benefit: Benefit) =>
    plain(inParts)
      .split(' ')
      .every(part => isIn(part, benefit));
  // "Wisdom teeth out" is no "wisdom dental out".
  return categories.some(({ childBenefit }) => childBenefit.some(names)) ? inParts : wanted;
}

/** Whether a category is what these words mean: "Dental" for "dental". */
export const isNamed = (label: string, words: string) => plain(label).startsWith(plain(words));
