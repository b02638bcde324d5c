import { useEffect, useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { STATUS } from '@/services/registration/statuses';
import { toSignIn } from '../shared/leave';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useStep } from '../shared/useStep';
import { resetPassword } from '../state';
import { RecoveryCode } from './RecoveryCode';
import { type Identified, useBasics } from './recovery';

/** In milliseconds. Long enough to read that a letter is on its way. */
const PAUSE = 3000;

/** For members who only get codes by letter. They can enter a code or request one. */
export default function PHICode(_identified: Identified) {
  const texts = useTexts('usernameAndPassword');
  const shared = useTexts('registration');
  const header = useRecoveryHeader();
  const basics = useBasics();
  const [state, setState] = useState<'choosing' | 'typing' | 'sent' | 'failed'>('choosing');

  const { ask, notice } = useStep(
    resetPassword.actions.sendResetPasswordVerificationRequest,
    'personalInformationStatus',
    status => setState(status === STATUS.done ? 'sent' : 'failed'),
  );
  // The letter takes days, so the page closes and an alert above the sign-in page explains this.
  useEffect(() => {
    if (state !== 'sent') return;
    const message = `${shared.letterSent} ${texts.letterReturn}`;
    showAlert({ title: shared.letterSentTitle, message });
    const leaving = setTimeout(toSignIn, PAUSE);
    return () => clearTimeout(leaving);
  }, [state, shared, texts]);

  const haveCode = () => {
    sendEvent('reset password scenario', 'PHI', 'user navigate to PHI code');
    setState('typing');
  };
  const needCode = () => {
    sendEvent('reset password scenario', 'PHI', 'user request for new PHI code');
    if (state === 'failed') setState('choosing');
    return ask({ ...basics, context: 'phiForgotPassword', updateEmail: 'false' });
  };
  const askForLetter = (
    <AppButton kind="outlined" title={shared.sendLetter} disabled={state === 'sent'} onPress={needCode} />
  );
  if (state === 'typing')
    return (
      <RecoveryCode
        channel="letter"
        note={texts.codeFromLetter}
        onBack={() => setState('choosing')}
        bottom={
          <>
            {notice}
            {askForLetter}
          </>
        }
      />
    );
  return (
    <StepPage
      {...header}
      title={texts.letterTitle}
      note={texts.letterNote}
      bottom={
        <>
          {notice}
          {state === 'failed' ? (
            <MessageBanner level="error">
              <PhoneText variant="small">{texts.noWayToProve}</PhoneText>
            </MessageBanner>
          ) : null}
          <AppButton title={shared.haveCode} onPress={haveCode} />
          {askForLetter}
        </>
      }
    />
  );
}
