import { useState } from 'react';
import { useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { useKeptState } from '@/navigation/useModule';
import type { CostDetails } from '@/services/member/costs';
import type { Procedure } from '@/services/member/providers';
import { ask } from '@/slices/flowMiddleware';
import { type Priced, procedureRequest } from './costRequest';

const { actions } = myCareTeam;

interface Chosen {
  procedure: Procedure;
  costs: CostDetails;
}

interface Unpriced {
  procedure: Procedure;
  /** It couldn't be found out whether there is a price. */
  isUnknown: boolean;
}

/**
 * Further procedures that the member asks about at this provider. The page keeps their prices, so that going back shows
 * them immediately.
 */
export function useOtherProcedures(priced: Priced | undefined) {
  const store = useStore<object>();
  const [chosen, setChosen] = useKeptState<readonly Chosen[]>('chosen procedures', []);
  const [unpriced, setUnpriced] = useState<Unpriced>();
  return {
    last: chosen.at(-1),
    hasEarlier: chosen.length > 0,
    goBack() {
      store.dispatch(actions.actionPopPrevCostDetails());
      setChosen(chosen.slice(0, -1));
      setUnpriced(undefined);
    },
    /** A procedure without a price, which leaves the current cost as it is. */
    unpriced,
    /** Resolves to whether there is a price. */
    async choose(next: Procedure) {
      if (!priced) return false;
      setUnpriced(undefined);
      store.dispatch(actions.actionSetTriageFlow(true));
      const request = { ...procedureRequest(priced, next), providerToProcedure: true };
      const outcome = await ask(store, actions.postCostDetailsRequest(request));
      if (outcome.ended === 'void') return false;
      const costs = outcome.ended === 'succeeded' ? outcome.answer : null;
      if (costs) setChosen([...chosen, { procedure: next, costs }]);
      else setUnpriced({ procedure: next, isUnknown: outcome.ended !== 'succeeded' });
      return costs !== null;
    },
  };
}
