/*
 * Shows two rows that open the same provider and differ only in the event they log beforehand.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import SearchX from 'lucide-react-native/icons/search-x';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';
import { useCardKeeper } from '../useCardKeeper';
import { useRedemptionEvents } from './useRedemptionEvents';

/** Links for members with a gift card. Its provider shows the balance and replaces lost cards. */
export function CardLinks() {
  const texts = useTexts('rewards');
  const { isOlder, seeBalance, loseCard } = useRedemptionEvents();
  // The asks option is on for all but older plans, by the same isOlder that the events use.
  const openKeeper = useCardKeeper({ asks: !isOlder });
  // Returns a press handler rather than acting at once, so it can be called while rendering. The
  // event is logged before the provider opens.
  const opening = (tell: () => void) => () => {
    tell();
    openKeeper();
  };
  return (
    <RowCard>
      <LinkRow icon={CreditCard} title={texts.checkBalance} onPress={opening(seeBalance)} />
      <LinkRow icon={SearchX} title={texts.redemLostCard} onPress={opening(loseCard)} />
    </RowCard>
  );
}
