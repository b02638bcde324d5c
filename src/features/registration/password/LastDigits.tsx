import { useState } from 'react';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { StepPage } from '@/components/form/StepPage';
import { useForm } from '@/components/form/useForm';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import type { SecurityQuestions } from '@/services/registration/identification';
import { STATUS } from '@/services/registration/statuses';
import { LastFour, useLastFourCheck } from '../shared/LastFour';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useStep } from '../shared/useStep';
import { registration, resetPassword } from '../state';
import { useBasics } from './recovery';

/** Family members could answer the questions too, so the plan first asks for something that only the member knows. */
export function LastDigits({ onAsked }: { onAsked: (questions: SecurityQuestions) => void }) {
  const texts = useTexts('usernameAndPassword');
  const { next } = useTexts('registration');
  const basics = useBasics();
  const store = useStore<object>();
  const checks = [useLastFourCheck('lastFour')];
  const form = useForm({ lastFour: '' }, checks);
  const [isRefused, setRefused] = useState(false);
  const { ask, notice } = useStep(
    resetPassword.actions.sendIdentificationRequest,
    'identificationStatus',
    (status, { questions }) => {
      if (status === STATUS.done && questions) return onAsked(questions);
      setRefused(true);
    },
  );
  const send = () => {
    setRefused(false);
    if (!form.check(checks)) return;
    const { createUserId: userId, dateOfBirth: dob } =
      registration.read(store.getState()).registrationData ?? {};
    const person = { role: 'member', context: 'password', userId, dob } as const;
    // If the digits are wrong, the person can still use another method with the same token.
    return ask({ ...basics, ...person, token: basics.token ?? undefined, lastFourSSN: form.values.lastFour });
  };
  const { pressOnce, isBusy } = usePress(send);
  return (
    <StepPage
      {...useRecoveryHeader()}
      title={texts.byQuestions}
      note={texts.beforeQuestions}
      bottom={
        <>
          {notice}
          {isRefused ? (
            <MessageBanner level="error">
              <PhoneText variant="small">{texts.answersWrong}</PhoneText>
            </MessageBanner>
          ) : null}
          <AppButton title={next} busy={isBusy} onPress={pressOnce} />
        </>
      }
    >
      <LastFour {...form.field('lastFour')} onSubmitEditing={pressOnce} />
    </StepPage>
  );
}
