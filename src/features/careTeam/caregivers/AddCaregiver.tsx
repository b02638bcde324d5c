import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { AppButton } from '@/components/buttons/AppButton';
import { SendingNotice } from '@/components/form/SendingBar';
import { type Step, StepFrame } from '@/components/form/StepFrame';
import { useForm } from '@/components/form/useForm';
import { TermsOfUse } from '@/components/outside/terms/TermsOfUse';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { myAccount } from '@/member/account';
import { canEdit } from '@/member/plan/canEdit';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { fill, type With } from '@/texts/fill';
import { isOpenInvitation } from '../share/invitations';
import { personOf } from '../share/person';
import { useRemoveFriend } from '../share/useRemoveFriend';
import { useSharing } from '../share/useSharing';
import { AccessStep, type Terms } from './AccessStep';
import Confirmation from './Confirmation';
import { PersonStep } from './PersonStep';
import { RELATIONS, useCaregiverChecks } from './useCaregiverChecks';
import { useCaregivers } from './useCaregivers';

type StepKey = 'person' | 'access' | 'terms';

/** Invites a caregiver or changes an existing one, in three steps: the person, their rights, and the terms. */
export default function AddCaregiver({ data }: { data?: FriendsAndFamilyMember }) {
  const texts = useTexts('myAccount');
  const { tryAgain } = useTexts('general');
  const { pop } = useModule();
  const { state: rights, retry, caregivers } = useCaregivers();
  const mayShare = useSelector((root: object) => mayEdit(root, data ? 'editDelegate' : 'inviteDelegate'));
  const [before] = useState({
    person: { ...personOf(RELATIONS, data), emailLanguage: '' },
    terms: { access: data?.privacySettings ?? null, lastDay: data?.expirationDate ?? null },
  });
  const form = useForm(before.person, [], {
    unkept: data && 'somebody else may have begun to change it',
  });
  const checks = useCaregiverChecks(Boolean(data));
  const { values, check } = form;
  // Not kept like the form: by the time the member comes back, they may have taken this right away elsewhere.
  const [terms, setTerms] = useKeptState<Terms>('terms', before.terms);
  const [hasAgreed, setAgreed] = useState(false);
  const [isChecked, setChecked] = useState(false);
  const [step, setStep] = useState<StepKey>('person');
  const named = (text: With<'name'>) => fill(text, { name: values.firstName });

  const { send, findOut, mayLeave, ...sharing } = useSharing({
    friend: data,
    name: `${values.firstName} ${values.lastName}`,
    isWritten: values !== before.person || terms !== before.terms,
    succeeded: () => {},
  });
  const rules = useSelector((root: object) => myAccount.read(root).accountConfigSuccess?.data?.rules);
  // If the account's rules can't be loaded, nobody stays a caregiver because of it.
  const mayRemove = rules ? canEdit(rules.delegate, 'removeCaregiver') : mayShare;
  const remove = useRemoveFriend(data ?? {}, name => {
    mayLeave();
    pop({ deleteCareGiverBanner: { name, wasOnlyInvited: data && isOpenInvitation(data) } });
  });
  const agree = () => {
    const { access, lastDay } = terms;
    setAgreed(true);
    if (access) void send({ ...values, privacySetting: access, expirationDate: lastDay });
  };
  const errors = {
    access: terms.access ? undefined : named(texts.accessMissing),
    lastDay: terms.lastDay === '' ? texts.lastDayMissing : undefined,
  };
  const steps: Step<StepKey>[] = [
    {
      key: 'person',
      name: texts.personStep,
      title: data ? named(texts.changeTitle) : texts.personTitle,
      check: () => check(checks, { every: true }),
      content: (
        <PersonStep form={form} isInvited={Boolean(data)} onRemove={data && mayRemove ? remove : undefined} />
      ),
    },
    {
      key: 'access',
      name: texts.accessStep,
      title: named(texts.accessTitle),
      note: texts.accessNote,
      next: hasAgreed ? tryAgain : texts.toTerms,
      check: () => {
        setChecked(true);
        return !errors.access && !errors.lastDay;
      },
      content: (
        <Inert isInert={sharing.isResting}>
          <AccessStep
            terms={terms}
            onChange={setTerms}
            friends={caregivers}
            id={data?.id}
            errors={isChecked ? errors : {}}
          />
        </Inert>
      ),
    },
    {
      key: 'terms',
      // The terms are only shown once. After a failure, the member just tries again.
      isLeftOut: hasAgreed,
      name: texts.termsStep,
      hasOwnButtons: true,
      content: (
        <TermsOfUse
          fillsPage
          touType="EMAIL_TOU"
          touText="TOU"
          onAcceptPress={agree}
          onDeclinePress={() => setStep('access')}
          onDismissPress={() => setStep('access')}
        />
      ),
    },
  ];
  const hasProblem = sharing.state === 'refused' || sharing.state === 'unknown';
  const instead: Partial<Record<typeof sharing.state, ReactNode>> = {
    sending: <AppButton title="" busy />,
    unknown: <AppButton title={tryAgain} onPress={findOut} />,
  };
  if (sharing.state === 'sent') return <Confirmation name={values.firstName} isChange={Boolean(data)} />;
  if (rights !== 'shown' || !mayShare)
    return (
      <>
        <AppHeader text={texts.caregiverSubHeader} />
        <Screen>
          <PageState state={rights === 'shown' ? 'refused' : rights} onRetry={retry} />
        </Screen>
      </>
    );
  return (
    <StepFrame
      title={texts.caregiverSubHeader}
      steps={steps}
      step={step}
      onStep={setStep}
      onDone={agree}
      onLeave={pop}
      busy={sharing.state === 'sending'}
      notice={hasProblem ? <SendingNotice {...sharing} /> : undefined}
      instead={instead[sharing.state]}
    />
  );
}
