/*
 * Shows the options of one quiz question, as check boxes if the question has a list of codes here,
 * otherwise as radio buttons. Options are known by their position throughout: it is their value,
 * the stored answer and the index of their log code. The choices themselves live in `quiz`, and
 * changes go back through its methods.
 */
import { CheckBoxes } from '@/components/form/CheckBox';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useTexts } from '@/member/texts';
import { MATTERS_CODES, REASON_CODES, WISHES_CODES } from './quizCodes';
import { LATER, PLACES, type Place, type QuizAnswers } from './useQuizAnswers';

const MOST_THAT_MATTER = 3;

/** Only these questions accept several answers. */
const CODES: Partial<Record<Place, readonly string[]>> = { Two: WISHES_CODES, Three: MATTERS_CODES };

interface AnswersProps {
  place: Place;
  quiz: QuizAnswers;
  /** Logs the option that was ticked. */
  record: (code: string) => void;
}

/** The options of one question. */
export function Answers({ place, quiz, record }: AnswersProps) {
  const texts = useTexts('ageInData');
  const { choices, choose, chooseReason, problem, reasons, words } = quiz;
  // Texts and answers are lists in the order of `PLACES`, so this index has to be used for both.
  const number = PLACES.indexOf(place);
  const chosen = choices.answers[number] ?? [];
  const options = (words[number] ?? []).map((label, value) => ({ label, value }));
  const codes = CODES[place];
  if (codes)
    return (
      <CheckBoxes
        options={options}
        checked={chosen}
        onChange={places => {
          // The check boxes report the whole new list, so the option that changed is the one found
          // in just one of the two lists. From [0, 2] to [0, 2, 3] it's 3, and from [0, 2] to [2]
          // it's 0, so unticking is logged as well.
          const changed = [...places, ...chosen].find(at => places.includes(at) !== chosen.includes(at));
          record(codes[changed ?? 0] ?? '');
          choose(number, places);
        }}
        most={place === 'Three' ? MOST_THAT_MATTER : undefined}
        error={problem === 'missing' ? texts.chooseSome : undefined}
      />
    );
  // A single answer is stored as a list of one. Without an answer this is undefined and no option
  // is selected.
  const [selected] = chosen;
  return (
    <RadioButtons
      boxed
      options={options}
      selected={selected}
      onSelect={at => choose(number, [at])}
      error={problem === 'missing' ? texts.chooseOne : undefined}
      contentUnder={at =>
        place === 'Four' && at === LATER && selected === LATER ? (
          <DropDownButton
            title={texts.postponeTitle}
            entries={reasons.map((label, value) => ({ label, value }))}
            selected={choices.reason}
            onSelect={(_entry, reason) => {
              // The position in `reasons` is used for the code and the stored reason alike, so
              // both lists need the same order.
              record(REASON_CODES[reason] ?? '');
              chooseReason(reason);
            }}
          />
        ) : null
      }
    />
  );
}
