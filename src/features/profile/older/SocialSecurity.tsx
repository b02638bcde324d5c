/*
 * Takes the member's number and, if wanted, a spouse's, each written twice, and says whether the
 * pairs agree. The text lives in the form's state, and the button runs the checks and keeps their
 * result in `isRight`. Each edit clears that result, so the message that the numbers match can't
 * stay beside text that hasn't been compared.
 */
import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { AppInput } from '@/components/form/AppInput';
import type { FormCheck } from '@/components/form/checkForm';
import { useForm } from '@/components/form/useForm';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { RecordingMark } from '@/components/text/RecordingMark';
import { digitsOf } from '@/format/digits';
import { useTexts } from '@/member/texts';

const NOTHING = { member: '', memberAgain: '', spouse: '', spouseAgain: '' };
type Numbers = typeof NOTHING;
type Field = keyof Numbers;

/** Checks for number ranges that are never used. */
const isValid = (number: string) =>
  /^[\d\s-]*$/.test(number) && /^(?!000|666|9)\d{3}(?!00)\d\d(?!0000)\d{4}$/.test(digitsOf(number));

const FIELDS = Object.keys(NOTHING) as Field[];

/** Asks for social security numbers twice and compares them. They are never sent or stored. */
export default function SocialSecurity() {
  const texts = useTexts('myAccount');
  const form = useForm(NOTHING);
  const [isRight, setRight] = useState(false);
  const labels: Record<Field, string> = {
    member: texts.ssn,
    memberAgain: texts.ssnAgain,
    spouse: texts.ssnOfSpouse,
    spouseAgain: texts.ssnOfSpouseAgain,
  };
  // The first field must hold a valid number and the second the same digits. Dashes don't count:
  // '219-09-9999' and '219099999' agree. '000-12-3456' fails the first check because of its
  // leading 000, and so does an empty field, because nine digits are needed.
  const checksOf = (first: Field, again: Field): FormCheck<Numbers>[] => [
    { fields: [first], message: texts.ssnInvalid, fails: numbers => !isValid(numbers[first]) },
    {
      fields: [again],
      message: texts.ssnNotAlike,
      fails: numbers => digitsOf(numbers[first]) !== digitsOf(numbers[again]),
    },
  ];
  const { spouse, spouseAgain } = form.values;
  // The spouse's checks join in as soon as either of the two fields has text. A member can thus
  // leave both empty, but filling in only one of them fails.
  const checks = [
    ...checksOf('member', 'memberAgain'),
    ...(spouse || spouseAgain ? checksOf('spouse', 'spouseAgain') : []),
  ];
  return (
    <>
      <AppHeader text={texts.socialSecurity} />
      <Screen>
        <AppText>{texts.ssnNote}</AppText>
        <RecordingMark as="leftOut">
          {FIELDS.map(name => {
            // `onChangeText` is taken out of the field's props, so that the handler below can
            // clear the old result before it passes the text on.
            const { onChangeText, ...field } = form.field(name);
            return (
              <AppInput
                key={name}
                {...field}
                onChangeText={text => {
                  setRight(false);
                  onChangeText(text);
                }}
                label={labels[name]}
                isSecret
                keyboardType="number-pad"
                autoComplete="off"
                textContentType="none"
                maxLength={11}
              />
            );
          })}
        </RecordingMark>
        {isRight ? <AppText role="status">{texts.ssnAlike}</AppText> : null}
        <AppButton title={texts.compareSsn} onPress={() => setRight(form.check(checks))} />
      </Screen>
    </>
  );
}
