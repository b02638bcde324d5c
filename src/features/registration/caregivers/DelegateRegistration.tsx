import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/useHardwareBack';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { CodeStep } from '../member/CodeStep';
import { CreateUserId } from '../member/CreateUserId';
import { EmailStep } from '../member/EmailStep';
import { QuestionsStep } from '../member/QuestionsStep';
import { RegistrationComplete } from '../member/RegistrationComplete';
import type { Credentials, Inviting } from '../member/steps';
import { askToStop, toSignIn } from '../shared/leave';
import { useFrame } from '../shared/useFrame';
import { registration } from '../state';
import { AboutCaregiver } from './AboutCaregiver';
import { Invitation } from './Invitation';
import { InvitingMember } from './InvitingMember';

const STEPS = ['invitation', 'caregiver', 'member', 'email', 'code', 'credentials', 'questions'] as const;
type StepKey = (typeof STEPS)[number];

const countLeaving = () => {
  sendEvent(
    'Delegate Registration scenario',
    'Delegate Registration flow',
    'Exit Delegate Registration and going back to Login Screen',
  );
  sendEvent('Delegate Registration scenario', 'Delegate registration', 'Clearing the data');
};

/** A caregiver's new account: the invitation, who they are, whom they help, and how they sign in. */
export default function DelegateRegistration() {
  const texts = useTexts('registration');
  const { yes, no } = useTexts('general');
  const store = useStore<object>();
  const { pop } = useModule();
  const [step, setStep] = useState<StepKey>('invitation');
  // Digits, proof and password wait here for the step that sends them, and nowhere else.
  const [lastFour, setLastFour] = useState('');
  const [inviting, setInviting] = useState<Inviting>();
  const [proof, setProof] = useState<string>();
  const [credentials, setCredentials] = useState<Credentials>();
  const [userId, setUserId] = useState<string>();

  // What a member has typed on their own way in isn't the caregiver's.
  useEffect(() => {
    store.dispatch(registration.actions.changeRegistrationForm({ startIdleTimeout: true }));
  }, [store]);

  const back = () => {
    if (userId !== undefined) return toSignIn(userId);
    setCredentials(undefined);
    const { startIdleTimeout, ...typed } = registration.read(store.getState()).registrationData ?? {};
    const position = STEPS.indexOf(step);
    // A code counts once: there is nothing to do on its page any more.
    if (position > 0)
      return setStep(step === 'credentials' ? 'email' : (STEPS[position - 1] ?? 'invitation'));
    if (!Object.values(typed).some(Boolean)) return pop();
    askToStop({ question: texts.areYouSureCancelYourRegistration, yes, no }, () => {
      countLeaving();
      toSignIn();
    });
  };
  useHardwareBack(() => {
    back();
    return true;
  });
  const names: Record<StepKey, string> = {
    invitation: texts.invitation,
    caregiver: texts.aboutYou,
    member: texts.whomYouHelp,
    email: texts.email,
    code: texts.code,
    credentials: texts.userIdAndPassword,
    questions: texts.securityQuestions,
  };
  const frame = useFrame(
    STEPS.map(key => names[key]),
    STEPS.indexOf(step),
    back,
  );
  if (userId !== undefined) return <RegistrationComplete userId={userId} registrationType="delegate" />;
  switch (step) {
    case 'invitation':
      return <Invitation frame={frame} onDone={() => setStep('caregiver')} />;
    case 'caregiver':
      return (
        <AboutCaregiver
          frame={frame}
          onKnown={digits => {
            setLastFour(digits);
            setProof(undefined);
            setStep('member');
          }}
        />
      );
    case 'member':
      return (
        <InvitingMember
          frame={frame}
          lastFour={lastFour}
          onDone={member => {
            setInviting(member);
            setStep('email');
          }}
        />
      );
    case 'email':
      return (
        <EmailStep
          frame={frame}
          proof={proof}
          inviting={inviting}
          onSent={() => setStep('code')}
          onProven={() => setStep('credentials')}
        />
      );
    case 'code':
      return (
        <CodeStep
          frame={frame}
          isLetter={false}
          inviting={inviting}
          onProven={place => {
            setProof(place);
            setStep('credentials');
          }}
        />
      );
    default:
      return step === 'questions' && credentials ? (
        <QuestionsStep
          frame={frame}
          registrationType="delegate"
          credentials={credentials}
          email={proof}
          onCreated={() => {
            setCredentials(undefined);
            setUserId(credentials.userId);
          }}
        />
      ) : (
        <CreateUserId
          frame={frame}
          registrationType="delegate"
          onChosen={chosen => {
            setCredentials(chosen);
            setStep('questions');
          }}
        />
      );
  }
}
