import { StyleSheet } from 'react-native';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { Label } from '@/components/text/Label';
import { StateMark } from '@/components/text/StateMark';
import { useAnnouncement } from '@/components/text/useAnnouncement';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { amountSince, amountUnderWay, hasGiftCard, isUnderWay, pointsText, type Redeemed } from '../total';
import { useCardKeeper } from '../useCardKeeper';
import type { Rewards } from '../useRewards';
import { YearSoFar } from '../YearSoFar';
import { MailedTo } from './MailedTo';
import { useNews } from './useNews';
import { useRedemptionEvents } from './useRedemptionEvents';

interface CardOnItsWayProps {
  rewards: Rewards;
  /** Set if the member has just redeemed rewards. Otherwise they have returned to check the result. */
  order?: Redeemed;
}

/** The redeemed amount, as recorded by the plan. */
export function CardOnItsWay({ rewards: { total }, order }: CardOnItsWayProps) {
  const texts = useTexts('rewards');
  const { isOlder, loseCard } = useRedemptionEvents();
  const openKeeper = useCardKeeper({ asks: !isOlder });
  const tellLoss = () => {
    loseCard();
    openKeeper();
  };
  const hadCard = hasGiftCard(order?.before ?? total);
  const title = hadCard ? texts.redemJustReload : texts.redemedJust;
  const amount = order ? amountSince(order.before, total) : amountUnderWay(total);
  const left = isUnderWay(total) ? 0 : total.availablePoints;
  useNews(order);
  useAnnouncement(...(order ? [title] : []));
  return (
    <>
      <StateMark is={order ? 'good' : 'waiting'}>{order ? texts.redeemed : texts.redeemedEarlier}</StateMark>
      <AppText variant="title">{title}</AppText>
      <Card style={styles.card}>
        {amount ? (
          <Label
            title={hadCard ? texts.onItsWay : texts.onTheCard}
            value={formatMoney(amount)}
            variant="amountLarge"
          />
        ) : null}
        {order && !hadCard ? <MailedTo title={texts.cardGoesTo} address={order.address} /> : null}
        {hadCard ? (
          <AppText variant="note">{texts.redemReloadPar1}</AppText>
        ) : (
          <>
            <BoldText onLink={tellLoss}>{texts.cardTakesTime}</BoldText>
            <MessageBanner title={texts.keepCardTitle}>{texts.keepCardText}</MessageBanner>
          </>
        )}
      </Card>
      <SectionHeading title={texts.whatIsLeft} />
      <Card style={styles.card}>
        {left === undefined ? null : (
          <Label inLine title={texts.pointsToRedeem} value={pointsText(left)} variant="amount" />
        )}
        <YearSoFar total={total} />
      </Card>
    </>
  );
}

const styles = StyleSheet.create({ card: { gap: 15 } });
