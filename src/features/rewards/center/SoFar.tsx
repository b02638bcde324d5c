import Award from 'lucide-react-native/icons/award';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Gift from 'lucide-react-native/icons/gift';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { RecordingMark } from '@/components/text/RecordingMark';
import { formatDate } from '@/format/formatDate';
import { parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { EarnedReward } from '@/services/member/rewards';
import type { RewardsTexts } from '@/texts/rewards';
import { colors } from '@/themes/colors';
import { RewardsTable } from '../RewardsTable';
import type { RewardsScreens } from '../screens';
import { pointsText } from '../total';
import type { Rewards } from '../useRewards';

const ICONS = { ribbon_icon: Award, gift_card_icon: Gift, exclamation_icon: CircleAlert };

/** The latest; all of them have a page of their own. */
const SHOWN = 3;

interface Sum {
  title: string;
  value?: string;
}

/** Where the money went: for group plans not to the premium, which the employer pays. */
function sumsOf({ earned, total, flags }: Rewards, texts: RewardsTexts): Sum[] {
  const { isGroup, isDependent } = flags;
  if (isDependent && !isGroup) return [];
  const yearly = (key: string, title: string) =>
    (earned?.rewardsSummary ?? []).filter(sum => sum.key === key).map(({ YTD }) => ({ title, value: YTD }));
  return [
    { title: texts.dollarsEarnedText, value: total.earnedAmt },
    ...yearly('ATGC', texts.appliedtoGiftCard),
    ...(isGroup ? [] : yearly('ATP', texts.appliedtoPremium)),
  ];
}

/** Older plans tell sums only where there is something in them. */
const olderSumsOf = ({ total }: Rewards, texts: RewardsTexts): Sum[] =>
  [
    { title: texts.pointsEarnedText, value: pointsText(total.earnedPoints) },
    { title: texts.dollarsEarnedText, value: total.earnedAmt },
    { title: texts.redeemedAmountText, value: total.redeemedAmount },
  ].filter(({ value }) => parseMoney(value));

/** What the member has earned this year, and the latest of it. */
export function SoFar({ rewards }: { rewards: Rewards }) {
  const texts = useTexts('rewards');
  const language = useLanguage();
  const trackPress = useTrackPress();
  const { layout, navigate } = useModule<RewardsScreens>();
  if (rewards.activity.state !== 'shown') return null;

  const sums = (layout === 'newrewards' ? olderSumsOf : sumsOf)(rewards, texts).filter(({ value }) => value);
  const latest = rewards.earned?.rewardsActivity?.slice(0, SHOWN) ?? [];
  const row = ({
    icon,
    activityName = '',
    activityDate = '',
    activityAmt = '',
    activityPts = '',
  }: EarnedReward) => ({
    icon: icon && ICONS[icon],
    cells: [
      activityName,
      formatDate(activityDate, 'long', { language }) ?? activityDate,
      activityAmt,
      activityPts,
    ],
  });
  const viewAll = () => {
    trackPress({
      capability: 'Rewards',
      subCapability: 'Rewards_Center',
      subSubCapability: 'Rewards_History_View_All',
    });
    sendEvent(
      'Rewards Center Page',
      'rewards history Scenario',
      'user has clicked view all rewards history  button',
    );
    navigate('rewardsHistory');
  };
  return (
    <>
      <SectionHeading title={texts.rewardsActivityTitle} />
      {sums.length ? (
        <RecordingMark as="leftOut">
          <Card style={styles.sums}>
            {sums.map(({ title, value }, place) => (
              <View key={title} accessible style={[styles.sum, place > 0 && styles.line]}>
                <AppText variant="amount">{value}</AppText>
                <AppText variant="note">{title}</AppText>
              </View>
            ))}
          </Card>
        </RecordingMark>
      ) : null}
      <RewardsTable
        recording="leftOut"
        empty={texts.rewardsTransactionError}
        columns={[
          texts.rewardsActivityDetailsTitle,
          texts.rewardsDatePoints,
          texts.rewardsAmountText,
          texts.rewardsPointsEarned,
        ]}
        rows={latest.map(row)}
      />
      {latest.length ? <AppButton kind="link" title={texts.viewAllText} onPress={viewAll} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  sums: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  sum: { flexGrow: 1, flexBasis: 90 },
  line: { paddingLeft: 15, borderLeftWidth: 1, borderLeftColor: colors.listSeparatorPrimary },
});
