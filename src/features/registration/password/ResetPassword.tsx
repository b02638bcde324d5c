import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { usePersonWords } from '@/components/form/person/usePersonWords';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { STATUS } from '@/services/registration/statuses';
import type { resetPasswordLayouts } from '../screens';
import { ACCOUNT_AGE } from '../shared/age';
import { mayReset, useOtherApp } from '../shared/brands';
import { changeWay, toSignIn } from '../shared/leave';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useStep } from '../shared/useStep';
import { useTypedForm } from '../shared/useTypedForm';
import { useTypingCount } from '../shared/useTypingCount';
import { resetPassword } from '../state';
import { useBasics } from './recovery';

type Fields = Record<'createUserId' | 'dateOfBirth', string>;

const TYPING = ['reset password scenario', 'forgot password navigation', 'validating Inputs'] as const;

/**
 * Asks who needs a new password. Unknown user ids and wrong birthdays give the same message, so that nobody can find
 * out which accounts exist.
 */
export default function ResetPassword() {
  const texts = useTexts('usernameAndPassword');
  const { next, toSignIn: toSignInText } = useTexts('registration');
  const { missing } = usePersonWords();
  const { navigate } = useModule<typeof resetPasswordLayouts.frog>();
  const { appId, transactionId } = useBasics();
  const header = useRecoveryHeader();
  const offerOtherApp = useOtherApp();
  const [refusal, setRefusal] = useState<'noMatch' | 'noWayToProve'>();
  const checks = [
    {
      fails: ({ createUserId }: Fields) => !createUserId.trim(),
      message: missing,
      fields: ['createUserId'] as const,
    },
    ...usePersonChecks<Fields>({ dateOfBirth: 'birthday' }, { fromAge: ACCOUNT_AGE }),
  ];
  const form = useTypedForm(['createUserId', 'dateOfBirth'], checks);
  useTypingCount(form.values, TYPING);
  const { ask, notice } = useStep(
    resetPassword.actions.sendIdentificationRequest,
    'identificationStatus',
    (status, answer) => {
      if (status === STATUS.noWayToProve) return setRefusal('noWayToProve');
      if (status !== STATUS.done) return setRefusal('noMatch');
      if (!mayReset(answer.contractIndicator)) return offerOtherApp();
      navigate('verificationMethod', { data: answer });
    },
  );
  const identify = () => {
    sendEvent('forgot password scenario', 'forgot password navigation', 'validating data');
    setRefusal(undefined);
    if (!form.check(checks, { every: true })) return;
    const { createUserId, dateOfBirth: dob } = form.values;
    const userId = createUserId.replace(/\s/g, '');
    // The next pages show the user id and use it for signing in.
    form.change({ createUserId: userId });
    return ask({ role: 'member', appId, context: 'password', dob, userId, transactionId });
  };
  const { pressOnce, isBusy } = usePress(identify);
  return (
    <StepPage
      {...header}
      title={texts.whoForgot}
      note={texts.whoForgotNote}
      bottom={
        <>
          {notice}
          {refusal ? (
            <MessageBanner level="error" title={texts[`${refusal}Title`]}>
              <PhoneText variant="small">{texts[refusal]}</PhoneText>
            </MessageBanner>
          ) : null}
          <AppButton title={next} busy={isBusy} onPress={pressOnce} />
          <AppButton kind="outlined" title={toSignInText} onPress={() => toSignIn()} />
        </>
      }
    >
      <PersonField kind="userId" {...form.field('createUserId')} />
      <AppButton
        kind="smallLink"
        title={texts.forgotUserIdToo}
        onPress={() => changeWay('forgotUserID', { typed: { dateOfBirth: form.values.dateOfBirth } })}
        style={{ alignSelf: 'flex-start' }}
      />
      <PersonField kind="birthday" {...form.field('dateOfBirth')} onSubmitEditing={pressOnce} />
    </StepPage>
  );
}
