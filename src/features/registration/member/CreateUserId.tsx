import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { InfoTip } from '@/components/feedback/InfoTip';
import { ChosenField } from '@/components/form/person/ChosenField';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { usePersonWords } from '@/components/form/person/usePersonWords';
import { StepPage } from '@/components/form/StepPage';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { STATUS } from '@/services/registration/statuses';
import { useStep } from '../shared/useStep';
import { useTypedForm } from '../shared/useTypedForm';
import { registration } from '../state';
import { type Credentials, type Frame, type Role, useBasics } from './steps';

type Fields = Record<'createUserId' | 'createPassword' | 'confirmPassword', string>;

const KINDS = { createUserId: 'userId', createPassword: 'newPassword' } as const;

interface CreateUserIdProps {
  frame: Frame;
  registrationType?: Role;
  onChosen: (credentials: Credentials) => void;
}

/** Chooses the user id and password for the new account. */
export function CreateUserId({ frame, registrationType = 'member', onChosen }: CreateUserIdProps) {
  const texts = useTexts('registration');
  const { labels } = usePersonWords();
  const { token } = useBasics();
  const checks = [
    ...usePersonChecks<Fields>(KINDS, { userId: 'createUserId' }),
    {
      fails: ({ createPassword, confirmPassword }: Fields) => createPassword !== confirmPassword,
      message: texts.invalidPasswordMatch,
      fields: ['confirmPassword'] as const,
    },
  ];
  const form = useTypedForm(['createUserId'], checks, ['createPassword', 'confirmPassword']);
  const { createUserId: userId, createPassword: password } = form.values;
  const { ask, notice } = useStep(
    registration.actions.userIdAvailableRequest,
    'registerUserStatus',
    status => {
      if (status === STATUS.done || status === STATUS.doneWithRemark) return onChosen({ userId, password });
      if (status !== STATUS.userIdTaken) return false;
      form.check([{ fails: () => true, message: texts.userIdTaken, fields: ['createUserId'] }]);
    },
  );
  const choose = () =>
    form.check(checks, { every: true })
      ? ask({ role: registrationType, context: 'register', token, userId, password })
      : undefined;
  const countReveal = () =>
    sendEvent('Create UserID scenario', 'Login', 'Toggel Password and check password conditions.');
  const { pressOnce, isBusy } = usePress(choose);
  return (
    <StepPage
      {...frame}
      title={texts.chooseCredentials}
      bottom={
        <>
          {notice}
          <AppButton title={texts.next} busy={isBusy} onPress={pressOnce} />
        </>
      }
    >
      <ChosenField
        kind="userId"
        end={<InfoTip title={labels.userId}>{texts.userIdTip}</InfoTip>}
        {...form.field('createUserId')}
      />
      <ChosenField
        kind="newPassword"
        userId={userId}
        onReveal={countReveal}
        end={<InfoTip title={labels.newPassword}>{texts.passwordTip}</InfoTip>}
        {...form.field('createPassword')}
      />
      <PersonField
        kind="newPassword"
        label={texts.passwordAgain}
        onReveal={countReveal}
        {...form.field('confirmPassword')}
        onSubmitEditing={pressOnce}
      />
    </StepPage>
  );
}
