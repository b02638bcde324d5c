import { accumulatorRows } from '@/features/spending/selectors';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import type { AccumulatorRow, Accumulators } from '@/services/member/accumulators';
import { unboxYourPlan } from '../../state';

/** Blank amounts say that the plan has no such limit. */
const isBlank = ({ deductibleAmount }: AccumulatorRow) => deductibleAmount === '';

const isKey = (wanted: string) => (entry: { key?: string } | null) => entry?.key?.toLowerCase() === wanted;

/** A limit for one person. Null: the plan has none; nothing: it hasn't told. Plans to come tell only the amount. */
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
    // The record is new each time: its amount is all that a page may watch.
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

/** The plan lists its deductibles, and none counts for one person in the network: it pays from the first visit. */
export const hasNoDeductible = (accumulators: Accumulators | undefined) =>
  (accumulators?.deductibles ?? [])
    .filter(isKey(DEDUCTIBLE))
    .some(group =>
      group?.data?.every(limit => limit.key && (isBlank(limit) || !isKey(DEDUCTIBLE_IN_NETWORK)(limit))),
    );

/** What the limit is in each tier of the network, for plans that have tiers. */
export const tiersOf = (kind: 'deductible' | 'outOfPocket', accumulators: Accumulators | undefined) =>
  accumulatorRows(accumulators).flatMap(({ network, limit, isFamily, kind: its }) =>
    its === kind &&
    !isFamily &&
    limit !== undefined &&
    (network === 'tier1Network' || network === 'tier2Network')
      ? { network, limit }
      : [],
  );
