import Gift from 'lucide-react-native/icons/gift';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { parseMoney } from '@/format/money';
import { o65rewards } from '@/member/olderRewards';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/** Such as "$25.00". Undefined if there is nothing to redeem. */
export function getRewardsToRedeem(root: object) {
  const { totalEarned } = o65rewards.read(root).rewardsData ?? {};
  return parseMoney(totalEarned) ? totalEarned : undefined;
}

/** The rewards that the member can redeem. */
export function RewardsToRedeem() {
  const texts = useTexts('rewards');
  const amount = useSelector(getRewardsToRedeem);
  return (
    <RowCard>
      <LinkRow
        icon={Gift}
        title={texts.rewardsTitle}
        note={`${texts.rewardsBalance}: ${amount}`}
        onPress={() => NavigationService.navigate('rewardsCenter')}
      />
    </RowCard>
  );
}
