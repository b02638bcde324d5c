import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { STATUS } from '@/services/registration/statuses';
import { toSignIn } from '../shared/leave';
import { useStep } from '../shared/useStep';
import { registration } from '../state';
import { type Frame, useBasics } from './steps';

interface YourPhiCodeProps {
  frame: Frame;
  onHasCode: () => void;
}

/**
 * For members who only get codes by letter, and those without an email address on file. The letter takes days, so they
 * can return later and continue.
 */
export function YourPhiCode({ frame, onHasCode }: YourPhiCodeProps) {
  const texts = useTexts('registration');
  const basics = useBasics();
  const [isSent, setSent] = useState(false);
  const { ask, notice } = useStep(
    registration.actions.sendPersonalInformationRequest,
    'personalInformationStatus',
    status => status === STATUS.done && setSent(true),
  );
  return (
    <StepPage
      {...frame}
      title={texts.phiCode}
      bottom={
        <>
          {notice}
          {isSent ? (
            <MessageBanner level="success" title={texts.letterSentTitle}>
              {`${texts.letterSent} ${texts.letterReturn}`}
            </MessageBanner>
          ) : null}
          {isSent ? <AppButton title={texts.toSignIn} onPress={() => toSignIn()} /> : null}
          <AppButton kind={isSent ? 'outlined' : 'main'} title={texts.haveCode} onPress={onHasCode} />
          {isSent ? null : (
            <AppButton
              kind="outlined"
              title={texts.sendLetter}
              onPress={() => ask({ ...basics, updateEmail: false, context: 'phiRegister' })}
            />
          )}
        </>
      }
    >
      <AppText>{texts.pHICodeSendYouEverydayAddressBySnailMail}</AppText>
      <AppText>{texts.ifDonotRecieveRequestbyClicking}</AppText>
      <AppText>{texts.pleaseUsetheCodeSentToday}</AppText>
      <PhoneText>{texts.letterHelp}</PhoneText>
    </StepPage>
  );
}
