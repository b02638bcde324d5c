/*
 * Asks a caregiver for an email address, a birthday and four digits, and sends them as one
 * identification request. Typing goes into `useTypedForm`, a press runs `send`, and
 * `useFindUserId` then opens the page with the result or fills `notice`, which appears above the
 * button. The email address and the birthday are kept for a return to this form, while the digits
 * go with the screen.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { StepPage } from '@/components/form/StepPage';
import { useTexts } from '@/member/texts';
import { LastFour, useLastFourCheck } from '../shared/LastFour';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useTypedForm } from '../shared/useTypedForm';
import { useTypingCount } from '../shared/useTypingCount';
import { useFindUserId } from './useFindUserId';

type Fields = Record<'emailId' | 'delegateDob' | 'lastFour', string>;

/**
 * Kept outside the component because the effect in `useTypingCount` depends on it: an array made
 * during render would start that effect each time.
 */
const TYPING = ['forgot userId scenario', 'forgot userId navigation', 'validating inputs'] as const;

/** Caregivers have no member card, so they identify themselves in another way. */
export default function DelegateForgotUserID() {
  const texts = useTexts('usernameAndPassword');
  const { next } = useTexts('registration');
  const { find, notice } = useFindUserId('delegate');
  const checks = [
    ...usePersonChecks<Fields>({ emailId: 'email', delegateDob: 'birthday' }),
    useLastFourCheck('lastFour'),
  ];
  // The digits are passed as a secret, so `tell` skips them when it writes to the store.
  const form = useTypedForm(['emailId', 'delegateDob'], checks, ['lastFour']);
  useTypingCount(form.values, TYPING);
  const send = () => {
    if (!form.check(checks, { every: true })) return;
    const { emailId: email, delegateDob: dob, lastFour: lastFourSSN } = form.values;
    // The promise goes back to `usePress`, so the button stays busy until the request has ended.
    return find({ email, dob, lastFourSSN });
  };
  const { pressOnce, isBusy } = usePress(send);
  return (
    <StepPage
      {...useRecoveryHeader()}
      title={texts.findCaregiver}
      note={texts.findCaregiverNote}
      bottom={
        <>
          {notice}
          <AppButton title={next} busy={isBusy} onPress={pressOnce} />
        </>
      }
    >
      <PersonField kind="email" {...form.field('emailId')} />
      <PersonField kind="birthday" {...form.field('delegateDob')} />
      <LastFour {...form.field('lastFour')} onSubmitEditing={pressOnce} />
    </StepPage>
  );
}
