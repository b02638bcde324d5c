import { plain } from '@/format/plain';
import type { EverydayWords } from '@/texts/benefits';
import type { Benefit } from './records';

/** From this length on, an unfinished word is recognised. */
const ENOUGH = 4;

/** "Blood" matches "Long-term blood sugar", because a word in it starts that way. */
const isIn = (typed: string, { label }: Benefit) => ` ${plain(label)}`.includes(` ${typed}`);

/** Replaces everyday words by the plan's own, such as "glasses" by "vision". Other words stay unchanged. */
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
  // Avoids replacements that match no benefit: "wisdom teeth out" must not become "wisdom dental out".
  return categories.some(({ childBenefit }) => childBenefit.some(names)) ? inParts : wanted;
}

/** Whether the words are the name of this category, or the start of it: "dental" for "Dental". */
export const isNamed = (label: string, words: string) => plain(label).startsWith(plain(words));
