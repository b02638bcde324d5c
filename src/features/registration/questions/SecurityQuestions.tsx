import { Fragment } from 'react';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import type { useSecurityQuestions } from './useSecurityQuestions';

type Form = ReturnType<typeof useSecurityQuestions>['form'];

/** The fields of `useSecurityQuestions`. */
export function SecurityQuestions({ form, isResting }: { form: Form; isResting?: boolean }) {
  const texts = useTexts('registration');
  const { values } = form;
  const isFree = (question: string) => ![values.Q1, values.Q2, values.Q3].includes(question);
  const ready = texts.readyQuestions.filter(isFree).map(label => ({ label }));
  return (['1', '2', '3'] as const).map(number => (
    <Fragment key={number}>
      <AppInput
        label={fill(texts.question, { number })}
        hint={texts.questionHint}
        multiline
        isShort
        autoComplete="off"
        readOnly={isResting}
        {...form.field(`Q${number}`)}
        end={
          <DropDownButton
            face="inset"
            title={texts.chooseQuestion}
            entries={ready}
            disabled={isResting}
            onSelect={({ label }) => form.change({ [`Q${number}`]: label })}
          />
        }
      />
      <AppInput
        label={texts.answer}
        hint={texts.answerHint}
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        readOnly={isResting}
        {...form.field(`A${number}`)}
      />
    </Fragment>
  ));
}
