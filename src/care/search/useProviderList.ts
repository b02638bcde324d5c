import { useSelector } from 'react-redux';
import { type Read, useAnswer } from '@/module/useAnswer';
import type { OutOfStateList, ProviderList } from '@/services/member/findCare';
import { creatorOf } from '@/slices/actions';
import type { Slice } from '@/slices/makeSlice';
import { providerMapList } from '../selectors';
import { searchCalls } from '../slice/searchCalls';
import { myCareTeam } from '../state';
import { useListCosts } from './useListCosts';
import { useSearchCount } from './useSearchCount';
import { type SearchRules, useSearchRequest } from './useSearchRequest';

const care: Slice = myCareTeam;
const ONCE = { takesHeld: true };

function useList({ request, requestAway, isAway, tellsCosts }: ReturnType<typeof useSearchRequest>) {
  const call: Read = tellsCosts
    ? searchCalls.getEpsFindCareProvidersList
    : searchCalls.getFindCareProvidersList;
  const here = useAnswer(care, call, request, ONCE);
  const away = useAnswer(myCareTeam, searchCalls.getOosFindCareRequest, requestAway, ONCE);
  if (isAway) return { ...away, question: requestAway, listAgain: undefined };
  const listAgain = creatorOf(care.typeOf(call.request))(request);
  return { ...here, answer: here.answer as ProviderList | null, question: request, listAgain };
}

/** One page of the providers that were found. Their costs come into the same rows as soon as they are known. */
export function useProviderList(rules: SearchRules) {
  const sought = useSearchRequest(rules);
  const { isAway } = sought;
  const { state, answer, retry, question, listAgain } = useList(sought);
  const start = useSelector((root: object) => myCareTeam.read(root).startNumber);
  const end = useSelector((root: object) => myCareTeam.read(root).endNumber);

  const { providerList, totalCount = 0, hash } = answer?.provider ?? {};
  const { hashValue, billingCode } = (answer ?? {}) as OutOfStateList;
  const search = JSON.stringify(question) ?? '';
  useSearchCount(search, state === 'loading');
  const isPricing = useListCosts({
    search,
    hash: hash || hashValue,
    procedureCode: billingCode ?? sought.request?.procedurecode,
    listAgain,
  });

  // An answer that tells of no list, not even of an empty one, is none.
  const isBroken = state === 'shown' && !answer?.provider;
  const shown = isAway ? providerList?.slice(start - 1, end) : providerList;
  return {
    state: isBroken ? ('failed' as const) : state,
    retry,
    isAway,
    providers: (shown ?? []).map(providerMapList),
    total: totalCount,
    hash: hash || hashValue,
    isPricing,
  };
}
