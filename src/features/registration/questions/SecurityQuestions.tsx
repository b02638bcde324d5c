import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { NUMBERS, type useSecurityQuestions } from './useSecurityQuestions';

interface QuestionsProps {
  form: ReturnType<typeof useSecurityQuestions>['form'];
  /** True while the answers are being sent. */
  isResting?: boolean;
}

/** The fields for `useSecurityQuestions`. */
export const SecurityQuestions = (props: QuestionsProps) => (
  <>
    <Guidelines />
    {NUMBERS.map(number => (
      <Question key={number} number={number} {...props} />
    ))}
  </>
);

const OWN = 'own';

/** A question that is chosen from a list or typed. */
function Question({ number, form, isResting }: QuestionsProps & { number: (typeof NUMBERS)[number] }) {
  const texts = useTexts('registration');
  const [isOwn, setOwn] = useState(false);
  const { values, field, change } = form;
  const name = `Q${number}` as const;
  const others = NUMBERS.filter(other => other !== number).map(other => values[`Q${other}`]);
  const ready = texts.readyQuestions.filter(question => !others.includes(question));
  return (
    <View role="group" aria-label={fill(texts.question, { number })} style={styles.question}>
      <DropDownButton
        title={fill(texts.question, { number })}
        placeholder={texts.chooseQuestion}
        entries={[...ready.map(label => ({ label, value: label })), { label: texts.ownQuestion, value: OWN }]}
        selected={isOwn ? OWN : values[name]}
        error={!isOwn && field(name).error ? texts.chooseQuestion : undefined}
        disabled={isResting}
        onSelect={({ value }) => {
          setOwn(value === OWN);
          change({ [name]: value === OWN ? '' : value });
        }}
      />
      {isOwn ? (
        <AppInput
          label={texts.yourQuestion}
          autoComplete="off"
          autoFocus
          readOnly={isResting}
          {...field(name)}
        />
      ) : null}
      <AppInput
        label={texts.answer}
        isSecret
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        readOnly={isResting}
        {...field(`A${number}`)}
      />
    </View>
  );
}

function Guidelines() {
  const texts = useTexts('registration');
  return (
    <View style={styles.line}>
      <AppText variant="note">{texts.answerHint}</AppText>
      <InfoTip title={texts.securityGuidelines}>
        {[texts.securityRules, texts.securityExamples].map((lines, part) => (
          <View key={lines[0]} style={part > 0 && styles.examples}>
            {lines.map(line => (
              <AppText key={line} variant="small">
                {line}
              </AppText>
            ))}
          </View>
        ))}
      </InfoTip>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center' },
  examples: { marginTop: 5, paddingTop: 5, borderTopWidth: 1, borderTopColor: colors.borderPrimary },
});
