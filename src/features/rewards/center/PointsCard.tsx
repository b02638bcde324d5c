import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { InfoTip } from '@/components/feedback/InfoTip';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { getHelpedName } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';
import type { RewardsScreens } from '../screens';
import {
  amountUnderWay,
  canRedeem,
  hasGiftCard,
  isRedemptionKnown,
  isUnderWay,
  LEAST,
  pointsText,
} from '../total';
import type { Rewards } from '../useRewards';
import { YearSoFar } from '../YearSoFar';

/** The points that can currently be redeemed, and the member's progress this year. */
export function PointsCard({ rewards: { activity, total, rules } }: { rewards: Rewards }) {
  const texts = useTexts('rewards');
  const language = useLanguage();
  const name = useSelector(getHelpedName);
  const title = name ? fill(texts.pointsOf, { name }) : texts.yourPoints;
  const amount = formatMoney(total.availableToRedeem);
  const date = formatDate(total.lastUpdatedDate, 'medium', { language });
  return (
    <PageState state={activity.state} onRetry={activity.retry}>
      <Card style={styles.card}>
        <View style={styles.head}>
          <View style={styles.title}>
            <AppText variant="heading">{title}</AppText>
            <InfoTip title={title}>{texts.yourPointsTip}</InfoTip>
          </View>
          {date ? <AppText variant="note">{fill(texts.updatedOn, { date })}</AppText> : null}
        </View>
        {isUnderWay(total) ? (
          <AppText centered>
            {amountUnderWay(total) ? fill(texts.redeemUnderWay, { amount }) : texts.rewardsUnderWay}
          </AppText>
        ) : amount && total.availablePoints !== undefined ? (
          <View accessible>
            <AppText variant="amountLarge" centered>
              {pointsText(total.availablePoints)}
            </AppText>
            <View style={styles.middle}>
              <BoldText variant="body">{fill(texts.pointsWorth, { amount })}</BoldText>
            </View>
          </View>
        ) : null}
        <Redeem total={total} mayRedeem={rules.displayRedemptionLink === 'edit'} />
        <YearSoFar total={total} />
      </Card>
    </PageState>
  );
}

function Redeem({ total, mayRedeem }: { total: Rewards['total']; mayRedeem: boolean }) {
  const texts = useTexts('rewards');
  const { navigate } = useModule<RewardsScreens>();
  const trackPress = useTrackPress();
  if (!mayRedeem)
    return (
      <AppText variant="note" centered>
        {texts.redeemNotYours}
      </AppText>
    );
  if (isUnderWay(total))
    return (
      <AppButton kind="link" title={texts.seeRedemption} onPress={() => navigate('rewardsRedemption')} />
    );
  if (!isRedemptionKnown(total)) return null;
  if (!canRedeem(total))
    return (
      <AppText variant="note" centered>
        {fill(texts.redeemLater, { least: formatMoney(LEAST) })}
      </AppText>
    );
  const redeem = () => {
    sendEvent('Rewards Center Page', 'redeem rewards Scenario', 'user has clicked redeem rewards button');
    trackPress({ capability: 'Rewards', subCapability: 'Rewards_Center', subSubCapability: 'Redeem_Now' });
    navigate('rewardsRedemption');
  };
  return <AppButton title={hasGiftCard(total) ? texts.reloadButton : texts.redeemButton} onPress={redeem} />;
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexDirection: 'row', alignItems: 'center' },
  middle: { alignItems: 'center' },
});
