import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { usePriceTime } from '@/care/costs/usePriceTime';
import { numberOf } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney, formatPrice } from '@/format/money';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CostDetails } from '@/services/member/costs';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { fill } from '@/texts/fill';
import { CostLinks } from './CostLinks';
import type { useCostEvents } from './useCostEvents';
import type { Costs } from './useCosts';
import { useUntilThen } from './useUntilThen';

export interface CostCardProps {
  provider: ProviderDetailsRecord;
  isOOS: boolean;
  isOON: boolean;
  costs: Costs;
  /** The costs in the selected network. */
  shown: CostDetails | null;
  events: ReturnType<typeof useCostEvents>;
}

/** Says whom the price is for. */
function useEstimateNote({ isOOS, isOON, costs }: CostCardProps) {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const { notABill } = useTexts('setsOfServicesCompare');
  const hasNetwork = useSelector(getPlanKind) !== 'supplement';
  const { network, holdsFrom } = costs;
  if (isOON || network.is === 'left') return texts.estimateOutOfNetwork;
  if (isOOS) return texts.estimateOutOfState;
  if (holdsFrom)
    return fill(texts.estimateFrom, { date: formatDate(holdsFrom, 'medium', { language }) ?? holdsFrom });
  if (network.is === 'unknown') return texts.estimateUnsure;
  return hasNetwork ? texts.estimateInNetwork : notABill;
}

/** The reason why there is no price, or not yet. */
function NoPrice({ isOON, costs: { isPricing }, shown }: CostCardProps) {
  const texts = useTexts('providerSearch');
  const { notCovered, dependsOn } = shown ?? {};
  if (notCovered) return <AppText variant="bodyBold">{fill(texts.notPaidFor, { care: notCovered })}</AppText>;
  if (isPricing) return <AppText variant="bodyBold">{texts.costComing}</AppText>;
  const whyUnknown = isOON ? texts.noEstimateOutside : texts.noEstimateText;
  return (
    <View>
      <AppText variant="bodyBold">{dependsOn ?? texts.noEstimate}</AppText>
      <AppText>{dependsOn ? texts.chooseForPrice : whyUnknown}</AppText>
    </View>
  );
}

/** The member's part of a price next to the plan's. Unknown amounts are shown as such, and never as 0. */
export function CostCard(props: CostCardProps) {
  const { isOON, costs, shown, events } = props;
  const texts = useTexts('providerSearch');
  const [isBroken, setBroken] = useState(false);
  const own = numberOf(shown?.estimatedCostShare);
  const notCovered = shown?.notCovered;
  const isUsedUp = shown?.visitLimits?.some(({ used, allowed }) => Number(used) >= Number(allowed));
  const plan = numberOf(shown?.planPays);
  const total = numberOf(shown?.totalCost);
  const bar = shown?.[isOON ? 'outOfNetworkMemberDeductible' : 'inNetworkMemberDeductible'];
  const counts = numberOf(bar?.secondBar);
  const priceTime = usePriceTime(shown, isOON);
  const untilThen = useUntilThen(costs.untilThen);
  const estimateNote = useEstimateNote(props);
  const isHalved = plan !== null && own !== null && own + plan > 0;
  const breakdown: [title: string, amount: number | null][] = [
    [texts.fullPrice, total],
    [texts.planPays, plan],
    [texts.yourPart, own],
  ];
  const toggle = () => {
    events.tell(events.page, isBroken ? 'COST_HIDE_BREAKDOWN' : 'COST_SHOW_BREAKDOWN');
    setBroken(!isBroken);
  };
  return (
    <Card style={styles.card}>
      {notCovered ? null : <AppText variant="note">{estimateNote}</AppText>}
      {own === null ? (
        <NoPrice {...props} />
      ) : (
        <>
          <View style={styles.amounts}>
            <View accessible>
              <AppText variant="note">{texts.youPayAbout}</AppText>
              <AppText variant="amountLarge">{formatPrice(own)}</AppText>
            </View>
            {plan === null ? null : (
              <View accessible style={styles.plan}>
                <AppText variant="note">{texts.planPays}</AppText>
                <AppText variant="amount">{formatPrice(plan)}</AppText>
              </View>
            )}
          </View>
          {isHalved ? <SegmentBar values={[own]} limit={own + plan} thickness={14} /> : null}
          {isUsedUp ? <AppText>{texts.visitsUsedUp}</AppText> : null}
          {untilThen && !isOON ? <AppText>{untilThen}</AppText> : null}
          {counts ? (
            <AppText>{fill(texts.countsToDeductible, { amount: formatPrice(counts) })}</AppText>
          ) : null}
          {priceTime ? <AppText variant="small">{priceTime}</AppText> : null}
          {total === null && plan === null ? null : (
            <AppButton
              kind="link"
              title={isBroken ? texts.hideCostPageBreakdown : texts.seeCostPageBreakdown}
              onPress={toggle}
              style={styles.link}
            />
          )}
          {isBroken
            ? breakdown.map(([title, amount]) =>
                amount === null ? null : (
                  <Label key={title} inLine variant="bodyBold" title={title} value={formatMoney(amount)} />
                ),
              )
            : null}
        </>
      )}
      {notCovered ? null : <CostLinks {...props} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 15 },
  plan: { alignItems: 'flex-end', justifyContent: 'flex-end' },
  link: { alignSelf: 'flex-start' },
});
