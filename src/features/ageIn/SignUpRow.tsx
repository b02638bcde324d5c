import PenLine from 'lucide-react-native/icons/pen-line';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { getMedicareStatus, getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { useMedicareWindow } from './useMedicareWindow';
import { useQuiz } from './useQuiz';

/**
 * The last day to sign up for Medicare, while sign-up is open. Undefined for members with a plan from a job, who may
 * wait.
 */
export function useSignUpDay(): string | undefined {
  const { dates, say } = useMedicareWindow();
  const hasMedicare = useSelector(getMedicareStatus);
  const isAtWork = useSelector(getPlanKind) === 'employer';
  const isOpen = dates && dates.state !== 'ahead' && dates.state !== 'missed';
  return isOpen && !hasMedicare && !isAtWork ? say(dates.deadline) : undefined;
}

/** The day from `useSignUpDay` as a row in a card. */
export function SignUpRow({ day }: { day: string }) {
  const texts = useTexts('ageInData');
  const { hasSignedUp } = useQuiz();
  return (
    <LinkRow
      bold
      // The row stays after the member has signed up, so that nothing below it moves.
      inLines
      icon={PenLine}
      title={hasSignedUp ? texts.signedUpTitle : texts.signUpButton}
      note={hasSignedUp ? texts.signedUpText : fill(texts.by, { day })}
      onPress={() => NavigationService.navigate('ageInHub')}
    />
  );
}
