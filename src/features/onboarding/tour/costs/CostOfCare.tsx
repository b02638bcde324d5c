/*
 * Turns the plan's figures into two price rows and, if there are services with prices, a
 * calculator. Amounts by network tier take precedence over the single in-network amount from the
 * store. The same formatted texts feed the rows and the calculator, so both show the same limits.
 */
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { formatPrice, parseMoney } from '@/format/money';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { getExploreMyPlanItems } from '../../events';
import { useRecordStep } from '../../useRecordStep';
import { getDeductibleINN, getDeductibleOOP, hasNoDeductible, tiersOf } from './limits';
import { MilestoneCalculator } from './MilestoneCalculator';
import { PriceRow } from './PriceRow';
import { useFigures } from './useFigures';

const getDeductible = (root: object) => parseMoney(getDeductibleINN(root)?.deductibleAmount);
const getMostInYear = (root: object) => parseMoney(getDeductibleOOP(root)?.deductibleAmount);

/** The deductible, the out-of-pocket maximum, and the prices of care in between. */
export function CostOfCare() {
  const texts = useTexts('unBoxYourPlan');
  const { tierOne, tierTwo } = useTexts('deductibles');
  const isMedicare = useSelector(getOrvStatus);
  const record = useRecordStep(getExploreMyPlanItems);
  const { state, answer, retry } = useFigures();
  const { accumulators, services } = answer?.data ?? {};
  const deductible = useSelector(getDeductible);
  // The plan's explicit word that there is no deductible overrules the stored amount and gives a
  // real 0. An unknown deductible stays unknown and isn't shown as free.
  const inNetwork = {
    deductible: hasNoDeductible(accumulators) ? 0 : deductible,
    // Without a maximum, members go on paying, so it isn't shown as zero.
    outOfPocket: useSelector(getMostInYear),
  };
  // Returns the tiers if there are any, otherwise the in-network amount under an empty network
  // name, or an empty list if there is no amount either. With two tiers the result has two prices
  // and the in-network amount is ignored.
  const pricesOf = (kind: keyof typeof inNetwork) => {
    const tiers = tiersOf(kind, accumulators).map(({ network, limit }) => ({
      network: network === 'tier1Network' ? tierOne : tierTwo,
      amount: formatPrice(limit),
    }));
    const amount = formatPrice(inNetwork[kind]);
    return tiers.length || !amount ? tiers : [{ network: '', amount }];
  };
  // A service needs a label to be chosen by, and a price at one of the two milestones. A price for
  // having paid nothing isn't enough by itself.
  const priced = (services ?? []).filter(
    ({ label, deductibleMilestoneAmount, oopMilestoneAmount }) =>
      label && (deductibleMilestoneAmount || oopMilestoneAmount),
  );
  const first = pricesOf('deductible');
  const most = pricesOf('outOfPocket');
  // Compares formatted texts, because tiers carry no number here. Only the first price decides.
  // When it is zero, the calculator gets an empty deductible and leaves out the step before it.
  const isFree = first[0]?.amount === formatPrice(0);
  return (
    <PageState state={partState(state, first[0] ?? most[0])} onRetry={retry}>
      <PriceRow
        prices={first}
        label={isFree ? texts.noDeductible : texts.payFirst}
        tip={{
          title: isMedicare ? texts.deductibleHeaderText : texts.deductibleTitleText,
          text: isMedicare ? texts.benefitServiceSPSub2M : texts.benefitServiceSPSub2,
          onOpen: () => void record('COSTS_DEDUCTIBLE_INFO'),
        }}
      />
      <PriceRow
        prices={most}
        label={texts.payAtMost}
        tip={{
          title: texts.outOfPocketMaximum,
          text: isMedicare ? texts.outOfPocketMaximumSubHeader : texts.benefitServiceSPSub2,
          onOpen: () => void record('COSTS_OOP_INFO'),
        }}
      />
      {priced.length ? (
        <MilestoneCalculator
          services={priced}
          deductible={isFree ? '' : first[0]?.amount}
          outOfPocket={most[0]?.amount}
        />
      ) : null}
    </PageState>
  );
}
