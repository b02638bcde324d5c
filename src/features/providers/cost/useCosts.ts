import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { costCalls } from '@/care/calls/costCalls';
import { useNetworkToday } from '@/care/provider/networkToday';
import { getHmoOrPpo, getPatient, numberOf } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import { type Answered, useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';
import { brand } from '@/themes/brand';
import { outOfStateRequest, outsideRequest, type Priced, procedureRequest } from './costRequest';
import { useOtherProcedures } from './useOtherProcedures';

const { actions } = myCareTeam;

interface CostsOf {
  /** The number on the contract of the person who needs the care. Omitted for the member. */
  personNum?: string;
  provider?: ProviderDetailsRecord;
  /** The state of loading the details, which the price request needs. */
  details: Answered<unknown>['state'];
  isOOS?: boolean;
  networkList?: string;
  /** The procedure that the member wants. Omitted for a visit. */
  procedure?: Procedure;
  /** The price in the list that the member came from. */
  listedCost?: number | null;
}

/**
 * The prices of care by this provider: a visit, or the procedure that the member wants, and others that they ask about.
 */
export function useCosts(asked: CostsOf) {
  const { provider, details, isOOS = false, networkList, procedure, listedCost, personNum } = asked;
  const store = useStore<object>();
  const language = useLanguage();
  const plan = useSelector(getHmoOrPpo);
  const patient = useSelector((root: object) => getPatient(root, personNum));
  const chosenPerson = useSelector((root: object) => myCareTeam.read(root).memberNameValue);
  const [isOutsideWanted, setOutsideWanted] = useKeptState('costs outside', false);

  const member = {
    partyId: patient?.individualptyid,
    networkList,
    plan,
    tenantId: brand.appId,
    language,
    ...((chosenPerson || personNum) && { personNumber: '01' }),
  };
  const network = useNetworkToday(provider ?? {});
  const priced: Priced | undefined =
    provider && details === 'shown' && network.is !== 'planEnded' ? { provider, isOOS, member } : undefined;
  const key = priced && {
    providerKey: priced.provider.providerKey,
    addressKey: priced.provider.providerAddressKey,
  };
  const visit = useAnswer(
    myCareTeam,
    costCalls.getProviderCostDetails,
    key && !isOOS ? { locale: language.toUpperCase(), partyId: member.partyId, ...key } : undefined,
  );
  const isListPricing = useSelector((root: object) => myCareTeam.read(root).costWait?.isOver === false);
  const searchAway = useSelector((root: object) => myCareTeam.read(root).oosFindCareSuccess);
  const wanted = priced && (isOOS ? outOfStateRequest(priced, searchAway, procedure) : undefined);
  const own = useAnswer(
    myCareTeam,
    costCalls.postCostDetails,
    priced && procedure && !isOOS ? procedureRequest(priced, procedure) : wanted,
  );
  const first = procedure || isOOS ? own : visit;
  const { last, ...others } = useOtherProcedures(priced);
  const inside = last?.costs ?? first.answer;
  const shownProcedure = last?.procedure ?? procedure;

  // Until a provider joins the network, care costs the same there as outside.
  const isOutsideToday = network.is === 'joins';
  const holdsFrom = 'date' in network ? network.date : undefined;
  const outside = useAnswer(
    myCareTeam,
    costCalls.postOonCostDetails,
    priced && (isOutsideWanted || (isOutsideToday && inside))
      ? outsideRequest(priced, inside, shownProcedure)
      : undefined,
  );

  useEffect(
    () => () => {
      store.dispatch(actions.actionSetTriageFlow(false));
      store.dispatch(actions.clearPostCostDetails());
      store.dispatch(actions.clearPrevCostDetails());
    },
    [store],
  );

  /**
   * Outside the plan's state, only the search may have a price. Without a request, there's nothing to wait for here.
   */
  const isUnasked = isOOS && !wanted;
  const isPricing = isUnasked && isListPricing;
  const askedState = details === 'shown' ? first.state : details;
  const firstState = isUnasked ? (isPricing ? 'loading' : 'shown') : askedState;
  const ownCost = firstState === 'shown' && first.answer;
  return {
    /** The search is still calculating the price here. */
    isPricing,
    state: last || isUnasked ? ('shown' as const) : first.state,
    retry: first.retry,
    inside,
    visit: visit.answer,
    procedure: shownProcedure,
    /** The price at the top of the page, which is for the original request. */
    begins: {
      state: firstState,
      procedure: procedure?.label,
      costs: first.answer,
      /** The price from the list is shown until the provider's own has loaded. */
      amount: numberOf(ownCost ? ownCost.estimatedCostShare : listedCost),
    },

    /** The day from which the plan pays this provider, if it is in the future, and the price until then. */
    holdsFrom,
    untilThen: isOutsideToday ? outside : undefined,
    network,

    outside,
    isOutsideWanted,
    setOutsideWanted,

    ...others,
  };
}

export type Costs = ReturnType<typeof useCosts>;
