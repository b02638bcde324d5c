import Award from 'lucide-react-native/icons/award';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Gift from 'lucide-react-native/icons/gift';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { EarnedReward } from '@/services/member/rewards';

const ICONS = { ribbon_icon: Award, gift_card_icon: Gift, exclamation_icon: CircleAlert };

/** The earned rewards in the format for `RewardsTable`. */
export function useEarnedRows(earned: readonly EarnedReward[] = []) {
  const texts = useTexts('rewards');
  const language = useLanguage();
  return {
    columns: [
      texts.rewardsActivityDetailsTitle,
      texts.rewardsDatePoints,
      texts.rewardsAmountText,
      texts.rewardsPointsEarned,
    ],
    rows: earned.map(
      ({ icon, activityName = '', activityDate = '', activityAmt = '', activityPts = '' }) => ({
        icon: icon && ICONS[icon],
        cells: [
          activityName,
          formatDate(activityDate, 'medium', { language }) ?? activityDate,
          activityAmt,
          activityPts,
        ],
      }),
    ),
    empty: texts.rewardsTransactionError,
  };
}
