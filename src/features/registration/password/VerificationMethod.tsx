import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { IdentificationAnswer } from '@/services/registration/identification';
import { maskEmail } from '@/services/registration/maskEmail';
import { STATUS } from '@/services/registration/statuses';
import { fill } from '@/texts/fill';
import type { resetPasswordLayouts } from '../screens';
import { askToStop, toSignIn } from '../shared/leave';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useStep } from '../shared/useStep';
import { resetPassword } from '../state';
import { RecoveryCode } from './RecoveryCode';
import { type Identified, useBasics } from './recovery';

type Way = 'email' | 'questions' | 'letter';

/** The methods that the plan offers this person. If they only get letters, codes by email aren't offered. */
const waysFor = ({ isPHI, emailAddress, questions }: IdentificationAnswer): Way[] => [
  ...(isPHI ? (['letter'] as const) : emailAddress ? (['email'] as const) : []),
  ...(Object.keys(questions ?? {}).length ? (['questions'] as const) : []),
];

const EVENTS = {
  email: ['recovery email address', 'user has to enter recovery email address to get the verification code'],
  questions: ['forgot password navigation', 'user has to answer security questions'],
  letter: ['forgot password navigation', 'user has to navigate for PHI Code '],
} as const;

/** Chooses how the person proves that the account is theirs. */
export default function VerificationMethod({ data = {} }: Identified) {
  const texts = useTexts('usernameAndPassword');
  const { next, yes, no, haveCode, codeSentTo, codeFromEmail } = useTexts('registration');
  const { cancel } = useTexts('general');
  const { navigate } = useModule<typeof resetPasswordLayouts.frog>();
  const header = useRecoveryHeader();
  const basics = useBasics();
  const ways = waysFor(data);
  const email = maskEmail(data.emailAddress);
  const [way, setWay] = useState(ways[0]);
  const [code, setCode] = useState<'sent' | 'had'>();
  const { ask, notice } = useStep(
    resetPassword.actions.sendResetPasswordVerificationRequest,
    'personalInformationStatus',
    status => {
      if (status !== STATUS.done) return false;
      setCode('sent');
    },
  );
  if (code)
    return (
      <RecoveryCode
        channel="email"
        isSent={code === 'sent'}
        note={fill(code === 'sent' ? codeSentTo : codeFromEmail, { email })}
        onBack={() => setCode(undefined)}
      />
    );

  const goOn = () => {
    sendEvent('forgot password scenario', 'forgot password navigation', 'validating data');
    if (way === 'email') return ask({ ...basics, updateEmail: 'false' });
    navigate(way === 'letter' ? 'phiCode' : 'securityQuestion', { data });
  };
  const choose = (chosen: Way) => {
    sendEvent('forgot password scenario', ...EVENTS[chosen]);
    setWay(chosen);
  };
  const stop = () => {
    sendEvent(
      'Member reset password scenario',
      'Member reset password flow',
      'Exiting Member reset password',
    );
    sendEvent('registration scenario', 'registration', 'clearing the Data');
    toSignIn();
  };
  const notes: Record<Way, string> = {
    email: fill(texts.codeByEmailNote, { email }),
    questions: texts.byQuestionsNote,
    letter: texts.codeByLetterNote,
  };
  const titles: Record<Way, string> = {
    email: texts.codeByEmail,
    questions: texts.byQuestions,
    letter: texts.codeByLetter,
  };
  return (
    <StepPage
      {...header}
      title={texts.howToProve}
      note={texts.howToProveNote}
      bottom={
        <>
          {notice}
          {way ? <AppButton title={way === 'email' ? texts.sendTheCode : next} onPress={goOn} /> : null}
          {way === 'email' ? <AppButton kind="link" title={haveCode} onPress={() => setCode('had')} /> : null}
          <AppButton
            kind="outlined"
            title={cancel}
            onPress={() => askToStop({ question: texts.stopProving, yes, no }, stop)}
          />
        </>
      }
    >
      {way ? (
        <>
          <RadioButtons
            boxed
            options={ways.map(value => ({ value, label: titles[value], note: notes[value] }))}
            selected={way}
            onSelect={choose}
          />
          <PhoneText variant="note">{texts.noneOfThese}</PhoneText>
        </>
      ) : (
        <PhoneText>{texts.noWayToProve}</PhoneText>
      )}
    </StepPage>
  );
}
