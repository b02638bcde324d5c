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
  /** Nobody could say whether there is a price. */
  isUnknown: boolean;
}

/**
 * What else the member asks about at this provider, one procedure after the other. The page keeps the answers, so that
 * going back shows them at once.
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
    /** Another procedure without a price leaves the cost on show where it is. */
    unpriced,
    /** Tells whether there is a price. */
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
