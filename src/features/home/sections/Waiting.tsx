import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { SignUpRow, useSignUpDay } from '@/features/ageIn/parts';
import { concernsPremium } from '../premium';
import { NewMessage } from './NewMessage';
import { PremiumDue } from './PremiumDue';

/** A card with everything that needs the member's attention. Each line opens the right page. */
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
