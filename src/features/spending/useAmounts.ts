import { useSelector } from 'react-redux';
import { useKeptState } from '@/navigation/useModule';
import { accumulatorRows, amountsFor, type Network, networksIn } from './selectors';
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
  const ofPlan = networksIn(accumulatorRows(useSelector(latest)));
  const networks = NETWORKS.filter(network => ofPlan.includes(network));
  const [chosen, chooseNetwork] = useKeptState<Network | undefined>('network', undefined);
  const network = networks.find(name => name === chosen) ?? networks[0] ?? 'inNetwork';
  const rows = accumulatorRows(answer);
  return {
    whose,
    networks,
    network,
    chooseNetwork,
    state: state === 'shown' && !rows.length ? ('empty' as const) : state,
    retry,
    answer,
    amounts: amountsFor(rows, { isFamily: whose.isFamily, networks: [network] }),
  };
}

export type Amounts = ReturnType<typeof useAmounts>;
