import { useState } from 'react';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/useHardwareBack';
import { useModule } from '@/navigation/useModule';
import type { IdentificationAnswer } from '@/services/registration/identification';
import { askToStop, toSignIn } from '../shared/leave';
import { useFrame } from '../shared/useFrame';
import { registration } from '../state';
import { AboutYou } from './AboutYou';
import { CodeStep } from './CodeStep';
import { CreateUserId } from './CreateUserId';
import { EmailStep } from './EmailStep';
import { QuestionsStep } from './QuestionsStep';
import { RegistrationComplete } from './RegistrationComplete';
import type { Credentials, StepKey } from './steps';
import { YourPhiCode } from './YourPhiCode';

/** A member's new account: who they are, the proof, how they sign in. */
export default function Registration() {
  const texts = useTexts('registration');
  const { yes, no } = useTexts('general');
  const { pop } = useModule();
  const store = useStore<object>();
  const [step, setStep] = useState<StepKey>('aboutYou');
  const [person, setPerson] = useState<IdentificationAnswer>({});
  /** Where the code went that has proven who this is. */
  const [proof, setProof] = useState<string>();
  // The password waits here for the last step, and nowhere else.
  const [credentials, setCredentials] = useState<Credentials>();
  const [userId, setUserId] = useState<string>();

  const proofStep = person.isPHI ? 'letter' : 'email';
  const steps: readonly StepKey[] = ['aboutYou', proofStep, 'code', 'credentials', 'questions'];
  const back = () => {
    if (userId !== undefined) return toSignIn(userId);
    setCredentials(undefined);
    const { startIdleTimeout, ...typed } = registration.read(store.getState()).registrationData ?? {};
    if (step !== 'aboutYou')
      // A code counts once: there is nothing to do on its page any more.
      setStep(step === 'credentials' ? proofStep : (steps[steps.indexOf(step) - 1] ?? 'aboutYou'));
    else if (Object.values(typed).some(Boolean))
      askToStop({ question: texts.areYouSureCancelYourRegistration, note: texts.typedIsLost, yes, no });
    else pop();
  };
  useHardwareBack(() => {
    back();
    return true;
  });
  const names: Record<StepKey, string> = {
    aboutYou: texts.aboutYou,
    email: texts.email,
    letter: texts.phiCode,
    code: texts.code,
    credentials: texts.userIdAndPassword,
    questions: texts.securityQuestions,
  };
  const frame = useFrame(
    steps.map(key => names[key]),
    steps.indexOf(step),
    back,
  );
  if (userId !== undefined) return <RegistrationComplete userId={userId} />;

  const goOnWithProof = (place: string) => {
    setProof(place);
    setStep('credentials');
  };
  if (step === 'aboutYou')
    return (
      <AboutYou
        frame={frame}
        onKnown={known => {
          setPerson(known);
          setProof(undefined);
          setStep(known.isPHI ? 'letter' : 'email');
        }}
      />
    );
  if (step === 'email')
    return (
      <EmailStep
        frame={frame}
        onFile={person.emailAddress}
        proof={proof}
        onSent={() => setStep('code')}
        onProven={() => setStep('credentials')}
      />
    );
  if (step === 'letter')
    return (
      <YourPhiCode frame={frame} onHasCode={() => setStep(proof === undefined ? 'code' : 'credentials')} />
    );
  if (step === 'code')
    return (
      <CodeStep
        frame={frame}
        isLetter={person.isPHI === true}
        onFile={person.emailAddress}
        onProven={goOnWithProof}
      />
    );
  if (step === 'credentials' || !credentials)
    return (
      <CreateUserId
        frame={frame}
        onChosen={chosen => {
          setCredentials(chosen);
          setStep('questions');
        }}
      />
    );
  return (
    <QuestionsStep
      frame={frame}
      credentials={credentials}
      email={proof}
      onCreated={() => {
        setCredentials(undefined);
        setUserId(credentials.userId);
      }}
    />
  );
}
