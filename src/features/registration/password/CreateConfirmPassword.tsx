import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { ChosenField } from '@/components/form/person/ChosenField';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { StepPage } from '@/components/form/StepPage';
import { useForm } from '@/components/form/useForm';
import { useSending } from '@/components/form/useSending';
import { Inert } from '@/components/page/Inert';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { tellOtherTabs } from '@/native/page/otherTabs';
import { sendEvent } from '@/services/analytics';
import { type Judged, STATUS } from '@/services/registration/statuses';
import { askToStop, toSignIn } from '../shared/leave';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useHurdles } from '../shared/useStep';
import { registration, resetPassword } from '../state';
import { useBasics } from './recovery';

type Fields = Record<'userId' | 'createPassword' | 'confirmPassword', string>;

/** Asks for the new password twice. It is only sent to the plan and never stored. */
export default function CreateConfirmPassword() {
  const texts = useTexts('usernameAndPassword');
  const shared = useTexts('registration');
  const { cancel, tryAgain } = useTexts('general');
  const { appId, token } = useBasics();
  const hurdles = useHurdles();
  const userId = useSelector((root: object) => registration.read(root).registrationData?.createUserId ?? '');
  const [isRefused, setRefused] = useState(false);
  const wasUnanswered = useRef(false);
  const checks = [
    ...usePersonChecks<Fields>({ createPassword: 'newPassword' }, { userId: 'userId' }),
    {
      fails: ({ createPassword, confirmPassword }: Fields) => createPassword !== confirmPassword,
      message: shared.invalidPasswordMatch,
      fields: ['confirmPassword'] as const,
    },
  ];
  const form = useForm<Fields>({ userId, createPassword: '', confirmPassword: '' }, checks);
  const end = () => toSignIn(userId);
  /** Either the password was changed, or not. Signing in is the only way to find out. */
  const leaveOpen = () => {
    end();
    showAlert({ message: texts.tryNewPassword });
  };
  const sending = useSending(resetPassword.actions.resetPasswordCodeRequest, {
    // The button to cancel asks for confirmation itself.
    isWritten: false,
    words: { sent: texts.confirmation, refused: texts.notChanged, unknown: texts.tryNewPassword },
    accepts: answer =>
      answer?.resetPasswordCodeStatus ? answer.resetPasswordCodeStatus === STATUS.done : undefined,
    // Only an explicit refusal by the plan means that the old password still applies.
    mayHaveArrived: () => true,
    succeeded: () => {
      // The plan has ended all their sessions.
      tellOtherTabs('ended', userId);
      end();
      showAlert({ title: texts.confirmation, message: texts.successDesc });
    },
    failed: (how, failure) => {
      const answer = failure as (Judged & { resetPasswordCodeStatus?: string }) | undefined;
      const status = answer?.resetPasswordCodeStatus;
      if (how === 'unknown') wasUnanswered.current = true;
      // It was changed with this token, or the token has expired.
      else if (status === STATUS.tokenExpired && wasUnanswered.current) leaveOpen();
      else setRefused(!status || !hurdles.meets(status, answer));
    },
  });
  const send = () => {
    sendEvent('reset password scenario', 'create Password', 'user validating data');
    if (!form.check(checks, { every: true })) return;
    setRefused(false);
    hurdles.clear();
    return sending.send({ appId, password: form.values.createPassword, token });
  };
  const isUnknown = sending.state === 'unknown';
  // Going back would leave the proof of who they are on a page that looks as if nothing had happened yet.
  const stop = () => {
    if (sending.state === 'sending') return;
    askToStop({ question: texts.passwordChangeOptIn, yes: shared.yes, no: shared.no });
  };
  useHardwareBack(() => {
    stop();
    return true;
  });
  return (
    <StepPage
      {...useRecoveryHeader()}
      title={texts.newPassword}
      onBack={stop}
      bottom={
        <>
          {hurdles.notice}
          {isRefused ? <MessageBanner level="error">{texts.notChanged}</MessageBanner> : null}
          {isUnknown ? <MessageBanner level="warning">{texts.maybeChanged}</MessageBanner> : null}
          <AppButton
            title={isUnknown ? tryAgain : texts.savePassword}
            busy={sending.state === 'sending'}
            onPress={isUnknown ? sending.findOut : send}
          />
          <AppButton kind="outlined" title={cancel} disabled={sending.state === 'sending'} onPress={stop} />
        </>
      }
    >
      <Inert isInert={sending.isResting} style={styles.form}>
        <PersonField kind="userId" value={userId} onChangeText={() => {}} readOnly />
        <ChosenField kind="newPassword" userId={userId} {...form.field('createPassword')} />
        <PersonField
          kind="newPassword"
          label={shared.passwordAgain}
          {...form.field('confirmPassword')}
          onSubmitEditing={send}
        />
      </Inert>
    </StepPage>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
