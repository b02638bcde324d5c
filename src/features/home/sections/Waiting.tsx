import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { SignUpRow, useSignUpDay } from '@/features/ageIn/parts';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { concernsPremium } from '../premium';
import { useStaysShown } from '../useStaysShown';
import { getInvitation, Invitation } from './Invitation';
import { mayHaveNews, NewMessage } from './NewMessage';
import { PremiumDue } from './PremiumDue';

/** A card with everything that needs the member's attention, if anything does. Each line opens the right page. */
export function Waiting() {
  const hasNews = useStaysShown(useSelector(mayHaveNews));
  const hasPremium = useStaysShown(useSelector(concernsPremium));
  const signUpDay = useSignUpDay();
  const isInvited = useSelector(getInvitation) !== undefined;
  // Caregivers don't see the member's messages and bills.
  const isCaregiver = useSelector(getCaregiverStatus);
  if (isCaregiver || !(signUpDay || hasNews || hasPremium || isInvited)) return null;
  return (
    <RowCard>
      {signUpDay ? <SignUpRow day={signUpDay} /> : null}
      {hasNews ? <NewMessage /> : null}
      {hasPremium ? <PremiumDue /> : null}
      {isInvited ? <Invitation /> : null}
    </RowCard>
  );
}
