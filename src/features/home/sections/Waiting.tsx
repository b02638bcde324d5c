import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { SignUpRow, useSignUpDay } from '@/features/ageIn/parts';
import { concernsPremium } from '../premium';
import { NewMessage } from './NewMessage';
import { PremiumDue } from './PremiumDue';

/** What waits for the member, each line a press away. */
export function Waiting() {
  const hasPremium = Boolean(useSelector(concernsPremium));
  const signUpDay = useSignUpDay();
  return (
    <RowCard>
      {signUpDay ? <SignUpRow day={signUpDay} /> : null}
      <NewMessage />
      {hasPremium ? <PremiumDue /> : null}
    </RowCard>
  );
}
