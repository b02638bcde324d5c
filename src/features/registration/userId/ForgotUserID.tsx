/*
 * Takes the number on a member's card and a date of birth, checks both and asks the plan for the
 * matching user id. `useTypedForm` holds the two values and shares them with the store, `send`
 * hands them to `find`, and `useFindUserId` opens a result page or supplies the `notice` above the
 * buttons. A link leads to the form for people without a card.
 */
import { useEffect } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { StepPage } from '@/components/form/StepPage';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import type { forgotUserIdLayouts } from '../screens';
import { ACCOUNT_AGE } from '../shared/age';
import { SampleCard } from '../shared/SampleCard';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useTypedForm } from '../shared/useTypedForm';
import { useFindUserId } from './useFindUserId';

type Fields = Record<'memberId' | 'dateOfBirth', string>;

const KINDS = { memberId: 'memberId', dateOfBirth: 'birthday' } as const;

/** Finds a member's user id with the number on their card. */
export default function ForgotUserID() {
  const texts = useTexts('usernameAndPassword');
  const { next } = useTexts('registration');
  const { navigate } = useModule<typeof forgotUserIdLayouts.frog>();
  const { find, notice } = useFindUserId('member');
  // The empty list limits this to one view per mount, however often typing renders the form again.
  useEffect(() => sendScreenView('forgotUserID'), []);
  const checks = usePersonChecks<Fields>(KINDS, { fromAge: ACCOUNT_AGE });
  const form = useTypedForm(['memberId', 'dateOfBirth'], checks);
  const send = () => {
    // `check` also writes both values to the store, even if they turn out to be invalid.
    // `UserIDNotFound` relies on them there when it passes them on to the registration.
    if (!form.check(checks, { every: true })) return;
    return find({ memberNumber: form.values.memberId, dob: form.values.dateOfBirth });
  };
  // The button and the keyboard's submit key share this handler, so `isBusy` covers a request from
  // either.
  const { pressOnce, isBusy } = usePress(send);
  return (
    <StepPage
      {...useRecoveryHeader()}
      title={texts.findUserId}
      note={texts.findUserIdNote}
      bottom={
        <>
          {notice}
          <AppButton title={next} busy={isBusy} onPress={pressOnce} />
          <AppButton
            kind="link"
            title={texts.forCaregivers}
            onPress={() => navigate('delegateForgotUserId')}
          />
        </>
      }
    >
      <PersonField kind="memberId" {...form.field('memberId')} />
      <SampleCard />
      <PersonField kind="birthday" {...form.field('dateOfBirth')} onSubmitEditing={pressOnce} />
    </StepPage>
  );
}
