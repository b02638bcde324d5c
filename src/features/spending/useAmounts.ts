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

/** Whoever has tiers goes to the first one whenever possible. All pages begin with the same network. */
const NETWORKS: readonly Network[] = ['tier1Network', 'inNetwork', 'outNetwork', 'tier2Network'];

const latest = (root: object) => accumulators.read(root).accumulators;

/** What the chosen person, or the family, has spent in the chosen network. */
export function useAmounts({ familyFrom }: { familyFrom?: number } = {}) {
  const whose = useWhose(familyFrom);
  const { state, answer, retry } = useAccumulators(whose);
  // The networks are the plan's: they stay in place while another person's amounts are on their way.
  const ofPlan = accumulatorRows(useSelector(latest));
  // Who has a supplement may go to any doctor who takes Medicare.
  const offered = useSelector(getPlanKind) === 'supplement' ? [] : networksIn(ofPlan);
  const networks = NETWORKS.filter(network => offered.includes(network));
  const [chosen, chooseNetwork] = useKeptState<Network | undefined>('network', undefined);
  // Some plans have tiers alone, which nobody can choose from.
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
    /** The days that the amounts count for. */
    period: useAnswer(accumulators, accumulatorCalls.accumulatorCoveragePeriod, {}),
    amounts: amountsFor(rows, { isFamily: whose.isFamily, networks: [network] }),
  };
}

export type Amounts = ReturnType<typeof useAmounts>;
