import { useId } from 'react';
import { View } from 'react-native';
import { DateField } from '@/components/calendar/DateField';
import { AppInput } from '@/components/form/AppInput';
import { CheckBox } from '@/components/form/CheckBox';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import type { QuestionAnswer, VendorQuestion } from '@/services/member/appointments';
import { choose, dayIn, tick, write } from './answers';

interface AnswerFieldProps {
  question: VendorQuestion;
  answers: readonly QuestionAnswer[];
  onChange: (answers: readonly QuestionAnswer[]) => void;
  /** The answer is missing or invalid. */
  isWrong: boolean;
}

const LONGEST = 350;

/** Leaves out choices without a text, which nobody could read. */
const readable = (answers: readonly QuestionAnswer[]) =>
  answers.flatMap(({ answerLabel, selected }, position) =>
    answerLabel ? [{ label: answerLabel, value: position, selected }] : [],
  );

/** The input for an answer, in the form that the office asks for. */
export function AnswerField({ question, answers, onChange, isWrong }: AnswerFieldProps) {
  const texts = useTexts('appointmentScheduling');
  const id = useId();
  const written = answers[0]?.answerValue ?? '';
  const entries = readable(answers);
  const chosen = entries.find(({ selected }) => selected)?.value;
  // The question above the field is its label.
  const name = (otherwise: string) => (question.questionLabel ? texts.yourAnswer : otherwise);
  const missing = isWrong ? texts.answerMissing : undefined;
  switch (question.questionUI) {
    case 'input':
      return (
        <AppInput
          label={name(texts.visitReason)}
          placeholder={texts.writeHere}
          value={written}
          onChangeText={text => onChange(write(answers, text))}
          maxLength={LONGEST}
          multiline
          error={missing}
        />
      );
    case 'date':
      return (
        <DateField
          label={name(texts.enterDateOfBirth)}
          value={dayIn(written)}
          onChangeText={day => onChange(write(answers, formatDate(day, 'MM-dd-yyyy') ?? ''))}
          error={isWrong ? texts.wrongDate : undefined}
        />
      );
    case 'list':
      return (
        <DropDownButton
          title={name(texts.moreInformation)}
          placeholder={texts.pleaseSelect}
          entries={entries}
          selected={chosen}
          onSelect={({ value }) => onChange(choose(answers, value))}
          error={missing}
        />
      );
    case 'radio':
      return (
        <RadioButtons
          options={entries}
          selected={chosen}
          onSelect={position => onChange(choose(answers, position))}
          error={missing}
        />
      );
    default:
      return (
        <View role="group" aria-labelledby={id}>
          <AppText id={id} variant="note">
            {texts.severalAnswers}
          </AppText>
          {entries.map(({ label, value, selected = false }) => (
            <CheckBox key={value} isChecked={selected} onChange={() => onChange(tick(answers, value))}>
              {label}
            </CheckBox>
          ))}
        </View>
      );
  }
}
