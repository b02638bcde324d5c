import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { concernsPremium } from '../premium';
import { NewMessage } from './NewMessage';
import { PremiumDue } from './PremiumDue';

/** What waits for the member, each line a press away. */
export function Waiting() {
  const hasPremium = Boolean(useSelector(concernsPremium));
  return (
    <RowCard>
      <NewMessage />
      {hasPremium ? <PremiumDue /> : null}
    </RowCard>
  );
}
