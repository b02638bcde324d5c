/*
 * Explains why no user id can be shown, and offers the next step that fits. `status` picks the
 * texts and buttons: a known person can create an account, while others go back to the form or on
 * to sign-in. `role` counts only for the known, where it decides which registration gets the typed
 * data. Those data come from the store, where the form has left them.
 */
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { Role } from '../member/steps';
import { changeWay, toSignIn } from '../shared/leave';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { registration } from '../state';
import { Resources } from './Resources';

interface UserIDNotFoundProps {
  /** `known`: a member who has no account yet. */
  status?: 'known' | 'unknown' | 'delegate';
  /** Whose account wasn't found. */
  role?: Role;
}

export default function UserIDNotFound({ status = 'unknown', role }: UserIDNotFoundProps) {
  const texts = useTexts('usernameAndPassword');
  const { toSignIn: toSignInText } = useTexts('registration');
  const { createAccount } = useTexts('login');
  const { pop } = useModule();
  const { getState } = useStore<object>();
  const isKnown = status === 'known';
  // Returns a handler instead of running `go`, and sends the event before the page is left. The
  // button for checking again calls `pop` directly, so it sends no event.
  const leave = (go: () => void) => () => {
    sendEvent(
      'forgot userId scenario',
      'forgot userId navigation',
      'revert to login or ForgotUserId/DelegateForgotUserId',
    );
    go();
  };
  const create = () => {
    // Read when the button is pressed, so the page needn't render again when the form data change.
    const { memberId, dateOfBirth, delegateDob } = registration.read(getState()).registrationData ?? {};
    // The caregiver's form keeps the birthday as `delegateDob`, but the registration takes it as
    // `dateOfBirth`. Typing 11/21/1979 there therefore yields `{ dateOfBirth: '11/21/1979' }`.
    if (role === 'delegate') changeWay('delegateRegistration', { typed: { dateOfBirth: delegateDob } });
    else changeWay('registration', { typed: { memberId, dateOfBirth } });
  };
  return (
    <StepPage
      {...useRecoveryHeader()}
      title={isKnown ? texts.noAccountTitle : texts.notFoundTitle}
      bottom={
        isKnown ? (
          <AppButton title={createAccount} onPress={leave(create)} />
        ) : (
          <>
            <AppButton title={texts.checkAgain} onPress={() => pop()} />
            <AppButton kind="outlined" title={toSignInText} onPress={leave(toSignIn)} />
          </>
        )
      }
    >
      <PhoneText>
        {isKnown ? texts.noAccount : status === 'delegate' ? texts.delegateNotFound : texts.notFound}
      </PhoneText>
      <Resources />
    </StepPage>
  );
}
