/*
 * Turns the answers saved in the pdm slice into readable texts for the quiz, the results and the
 * judging of doctors. Language and office hours are saved as codes, so their labels are missing
 * until useMatchChoices has its answer.
 */
import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import type { Choice } from '@/services/member/findCareChoices';
import { fill } from '@/texts/fill';
import { pdm } from '../state';
import { useMatchChoices } from './useMatchChoices';

const labelOf = (choices: readonly Choice[] | undefined, code: string) =>
  choices?.find(({ value }) => value === code)?.label;

/** The member's wishes in the order of the questions, without those that they left open. */
export function useWishes() {
  const texts = useTexts('doctorMatch');
  const { withinMiles } = useTexts('providerSearch');
  const answers = useSelector(pdm.read);
  const { languages, officeHours } = useMatchChoices();
  const language = labelOf(languages, answers.saveLanguageType);
  const { saveGenderType: gender } = answers;
  // Order and length are fixed: a wish without an answer stays as an empty or undefined entry.
  // QuizStep cuts the array by question number, and useJudge takes the last entry as the office
  // hours.
  return {
    /** The language as doctors' records spell it. */
    language,
    texts: [
      answers.finalDropDownValue,
      answers.isVCO ? texts.virtualOnlyProviders : fill(withinMiles, { miles: answers.searchRange }),
      language && fill(texts.speaks, { language }),
      gender && (gender === 'Male' ? texts.man : texts.woman),
      labelOf(officeHours, answers.saveOfficeHours),
    ],
  };
}
