import { useSelector } from 'react-redux';
import { useKeptState } from '@/navigation/useModule';
import { accumulatorRows, amountsFor, type Network, networksIn } from './selectors';
import { accumulators } from './state';
import { useAccumulators } from './useAccumulators';
import { useWhose } from './useWhose';

const latest = (root: object) => accumulators.read(root).accumulators;

/** What the chosen person, or the family, has spent in the chosen network. `offered` has the networks in their order. */
export function useAmounts(offered: readonly Network[]) {
  const whose = useWhose();
  const { state, answer, retry } = useAccumulators(whose);
  // The networks are the plan's: they stay in place while another person's amounts are on their way.
  const ofPlan = networksIn(accumulatorRows(useSelector(latest)));
  const networks = offered.filter(network => ofPlan.includes(network));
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
