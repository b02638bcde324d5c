import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { loadCosts } from '@/care/search/loadCosts';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getEpsValue, getPlanKind, getSearchedMember, providerMapList } from '@/care/selectors';
import { searchCalls } from '@/care/slice/searchCalls';
import { myCareTeam } from '@/care/state';
import type { FilterChoices } from '@/components/lists/filter/choices';
import { getOrvStatus } from '@/member/contracts';
import { useLanguage } from '@/member/useLanguage';
import { type Read, useAnswer } from '@/module/useAnswer';
import type { ProviderList } from '@/services/member/findCare';
import { creatorOf, flowEnded } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import type { Slice } from '@/slices/makeSlice';
import type { Wanted } from '../start/searchFor';
import { searchRequest } from './searchRequest';

const care: Slice = myCareTeam;
const callOf = (tellsCosts: boolean): Read =>
  tellsCosts ? searchCalls.getEpsFindCareProvidersList : searchCalls.getFindCareProvidersList;

/** One page of the providers that were found. Their costs come into the same rows as soon as they are known. */
export function useProviderList(wanted: Wanted, choices: FilterChoices, page: number) {
  const dispatch = useDispatch();
  const { isReady, networkList } = useFindCareStart();
  const language = useLanguage().toUpperCase();
  const tellsCosts = useSelector(getEpsValue);
  const plan = useSelector(getPlanKind);
  const orvStatus = useSelector(getOrvStatus);
  const partyId = useSelector(getSearchedMember)?.individualptyid;
  const address = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedLocation?.address);

  const member = { networkList, plan, language, orvStatus, partyId, applicationId: 'CalveraVaska' };
  const question = isReady && address ? searchRequest({ wanted, choices, page, address, member }) : undefined;
  const call = callOf(tellsCosts);
  const { state, answer, retry } = useAnswer(care, call, question);
  const { providerList, totalCount = 0, hash } = (answer as ProviderList | null)?.provider ?? {};

  const listAgain = JSON.stringify(creatorOf(myCareTeam.typeOf(call.request))(question));
  /** The list whose costs are no longer waited for, whether they came or not. */
  const [waitedFor, setWaitedFor] = useState<string>();
  useEffect(() => {
    if (!hash) return;
    const request = { webOrigin: 'digital', partyId, hash };
    void ask({ dispatch }, loadCosts({ request, listAgain: JSON.parse(listAgain) })).then(
      ({ ended }) => ended !== 'void' && setWaitedFor(listAgain),
    );
    return () => void dispatch(flowEnded(loadCosts.type));
  }, [hash, partyId, listAgain, dispatch]);

  return {
    state,
    retry,
    providers: (providerList ?? []).map(providerMapList),
    total: totalCount,
    isPricing: Boolean(hash) && waitedFor !== listAgain,
  };
}
