import { accumulatorRows } from '@/features/spending/selectors';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import type { AccumulatorRow, Accumulators } from '@/services/member/accumulators';
import { unboxYourPlan } from '../../state';

/** An empty amount means that the plan has no such limit. */
const isBlank = ({ deductibleAmount }: AccumulatorRow) => deductibleAmount === '';

const isKey = (wanted: string) => (entry: { key?: string } | null) => entry?.key?.toLowerCase() === wanted;

/**
 * A limit for one person. Null if the plan has none, undefined if it is unknown. Plans that haven't started yet send
 * only the amount.
 */
const limitNamed =
  (group: string, limit: string, planned: 'healthDEDINN' | 'healthOOPINN') => (root: object) => {
    const { accumulators, benefits } = unboxYourPlan.read(root).exploreMyPlanInitData?.data ?? {};
    const groups = accumulators?.deductibles;
    if (groups?.length)
      return (
        groups
          .filter(isKey(group))
          .flatMap(found => found?.data ?? [])
          .findLast(row => isKey(limit)(row) && !isBlank(row)) ?? null
      );
    const amount = benefits?.planInfo?.[planned];
    // This object is new each time, so pages must only compare its amount.
    return getMemberContractPlanName(root).isFuture && amount ? { deductibleAmount: amount } : undefined;
  };

const DEDUCTIBLE = 'deductible.individualdeductible';
const DEDUCTIBLE_IN_NETWORK = 'deductible.individualdeductibleinn';

export const getDeductibleINN = limitNamed(DEDUCTIBLE, DEDUCTIBLE_IN_NETWORK, 'healthDEDINN');
export const getDeductibleOOP = limitNamed(
  'deductible.indoopmax',
  'deductible.individualoopinn',
  'healthOOPINN',
);

/**
 * Whether the plan lists its deductibles, but none for one person in the network. Such a plan pays from the first
 * visit.
 */
export const hasNoDeductible = (accumulators: Accumulators | undefined) =>
  (accumulators?.deductibles ?? [])
    .filter(isKey(DEDUCTIBLE))
    .some(group =>
      group?.data?.every(limit => limit.key && (isBlank(limit) || !isKey(DEDUCTIBLE_IN_NETWORK)(limit))),
    );

/** The limit in each tier of the network, for plans that have tiers. */
export const tiersOf = (kind: 'deductible' | 'outOfPocket', accumulators: Accumulators | undefined) =>
  accumulatorRows(accumulators).flatMap(({ network, limit, isFamily, kind: its }) =>
    its === kind &&
    !isFamily &&
    limit !== undefined &&
    (network === 'tier1Network' || network === 'tier2Network')
      ? { network, limit }
      : [],
  );
