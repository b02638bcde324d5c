import { type ReactNode, useState } from 'react';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useModule } from '@/navigation/useModule';
import type { IdentificationAnswer } from '@/services/registration/identification';
import { askToStop, toSignIn } from '../shared/leave';
import { useFrame } from '../shared/useFrame';
import { registration } from '../state';
import { CodeStep } from './CodeStep';
import { CreateUserId } from './CreateUserId';
import { EmailStep } from './EmailStep';
import { QuestionsStep } from './QuestionsStep';
import type { Created, Credentials, Frame, Inviting, Role } from './steps';
import { YourPhiCode } from './YourPhiCode';

/** The person whom the plan has found. This is a new object after each search. */
export type Person = Pick<IdentificationAnswer, 'isPHI' | 'emailAddress'>;

interface FirstStep {
  /** The name of the step, shown next to the progress bar. */
  name: string;
  page: (frame: Frame, goOn: () => void) => ReactNode;
}

interface NewAccountProps {
  registrationType?: Role;
  /** The steps in which the person identifies themselves. */
  firstSteps: readonly FirstStep[];
  person: Person;
  /** Set for caregivers. */
  inviting?: Inviting;
  /** Leaves the page if the person cancels. By default, that leads to the sign-in page. */
  onStop?: () => void;
  onCreated: (account: Created) => void;
}

/** The steps to a new account: identifying the person, confirming it with a code, and choosing how to sign in. */
export function NewAccount({
  registrationType = 'member',
  firstSteps,
  person,
  inviting,
  onStop = toSignIn,
  onCreated,
}: NewAccountProps) {
  const texts = useTexts('registration');
  const { yes, no } = useTexts('general');
  const { pop } = useModule();
  const store = useStore<object>();
  const [position, setPosition] = useState(0);
  const [isCodeSent, setCodeSent] = useState(false);
  /** The address whose code has confirmed the person's identity. */
  const [place, setPlace] = useState<string>();
  // The password is only kept here until the last step.
  const [credentials, setCredentials] = useState<Credentials>();

  const PROOF = firstSteps.length;
  const CREDENTIALS = PROOF + 2;
  const goOn = () => setPosition(position + 1);
  // For members, the code can only be sent to an address on file, because one that they type themselves would prove
  // nothing.
  const hasMail = registrationType === 'delegate' || Boolean(person.emailAddress);
  const isByLetter = person.isPHI === true || !hasMail;

  const back = () => {
    setCredentials(undefined);
    // After the code, earlier pages would look as if nothing had been proven yet, and lead on without another one.
    if (position > 0 && position !== CREDENTIALS) return setPosition(position - 1);
    const { startIdleTimeout, ...typed } = registration.read(store.getState()).registrationData ?? {};
    if (!Object.values(typed).some(Boolean)) return pop();
    const question = texts.areYouSureCancelYourRegistration;
    askToStop({ question, note: texts.typedIsLost, yes, no }, onStop);
  };
  useHardwareBack(() => {
    back();
    return true;
  });
  const names = [
    ...firstSteps.map(({ name }) => name),
    isByLetter ? texts.letter : texts.email,
    texts.code,
    texts.userIdAndPassword,
    texts.securityQuestions,
  ];
  const frame = useFrame(names, position, back);

  const firstStep = firstSteps[position];
  if (firstStep) return firstStep.page(frame, goOn);
  if (position === PROOF)
    return isByLetter ? (
      <YourPhiCode frame={frame} onHasCode={goOn} />
    ) : (
      <EmailStep
        frame={frame}
        onFile={person.emailAddress}
        inviting={inviting}
        onDone={isSent => {
          setCodeSent(isSent);
          goOn();
        }}
      />
    );
  if (position < CREDENTIALS)
    return (
      <CodeStep
        frame={frame}
        isLetter={isByLetter}
        isSent={isCodeSent && !isByLetter}
        onFile={person.emailAddress}
        inviting={inviting}
        onProven={to => {
          setPlace(to);
          setPosition(CREDENTIALS);
        }}
      />
    );
  if (position === CREDENTIALS || !credentials)
    return (
      <CreateUserId
        frame={frame}
        registrationType={registrationType}
        onChosen={chosen => {
          setCredentials(chosen);
          setPosition(CREDENTIALS + 1);
        }}
      />
    );
  return (
    <QuestionsStep
      frame={frame}
      registrationType={registrationType}
      credentials={credentials}
      email={place}
      onCreated={() => onCreated({ userId: credentials.userId, count: names.length })}
    />
  );
}
