import { useSelector } from 'react-redux';
import { getPlanKind } from '@/member/plan/memberFlags';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import { accumulatorCalls } from './calls';
import { accumulatorRows, amountsFor, type Network, networksIn, toldRows } from './selectors';
import { accumulators } from './state';
import { useAccumulators } from './useAccumulators';
import { useWhose } from './useWhose';

/**
 * The networks in order of preference: members whose plan has tiers use the first one whenever possible. All pages
 * start with the same network.
 */
const NETWORKS: readonly Network[] = ['tier1Network', 'inNetwork', 'outNetwork', 'tier2Network'];

const latest = (root: object) => accumulators.read(root).accumulators;

/** The spending of the selected person or family in the selected network. */
export function useAmounts({ familyFrom }: { familyFrom?: number } = {}) {
  const whose = useWhose(familyFrom);
  const { state, answer, retry } = useAccumulators(whose);
  // The networks are the same for everybody on the plan, so they stay visible while another person's amounts are
  // loading.
  const ofPlan = accumulatorRows(useSelector(latest));
  // With a supplement plan, members can see any doctor who accepts Medicare, so there are no networks.
  const offered = useSelector(getPlanKind) === 'supplement' ? [] : networksIn(ofPlan);
  const networks = NETWORKS.filter(network => offered.includes(network));
  const [chosen, chooseNetwork] = useKeptState<Network | undefined>('network', undefined);
  // Some plans have only tiers, without a choice.
  const onlyOne = NETWORKS.find(name => ofPlan.some(({ network, limit }) => network === name && limit));
  const network = networks.find(name => name === chosen) ?? networks[0] ?? onlyOne ?? 'inNetwork';
  const rows = accumulatorRows(answer);
  return {
    whose,
    networks,
    network,
    chooseNetwork,
    state: listState(state, toldRows(answer)),
    retry,
    answer,
    /** The dates for which the amounts count. */
    period: useAnswer(accumulators, accumulatorCalls.accumulatorCoveragePeriod, {}),
    amounts: amountsFor(rows, { isFamily: whose.isFamily, networks: [network] }),
  };
}

export type Amounts = ReturnType<typeof useAmounts>;
