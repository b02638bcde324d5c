import { useSelector } from 'react-redux';
import { type Read, useAnswer } from '@/module/useAnswer';
import type { OutOfStateList, ProviderList } from '@/services/member/findCare';
import { creatorOf } from '@/slices/actions';
import type { Slice } from '@/slices/makeSlice';
import { providerMapList } from '../selectors';
import { searchCalls } from '../slice/searchCalls';
import { myCareTeam } from '../state';
import { PAGE_SIZE } from './searchRequest';
import { useListCosts } from './useListCosts';
import { useSearchCount } from './useSearchCount';
import { type SearchRules, useSearchRequest } from './useSearchRequest';

const care: Slice = myCareTeam;
const ONCE = { takesHeld: true };

type Sought = ReturnType<typeof useSearchRequest>;

const hasGrown = ({ isOlder, request }: Pick<Sought, 'isOlder' | 'request'>) =>
  isOlder && (request?.end ?? 0) > PAGE_SIZE;

function callFor({ tellsCosts, ...sought }: Pick<Sought, 'tellsCosts' | 'isOlder' | 'request'>): Read {
  if (tellsCosts) return searchCalls.getEpsFindCareProvidersList;
  return hasGrown(sought) ? searchCalls.getMoreProviders : searchCalls.getFindCareProvidersList;
}

/** The list as it was before it began to grow. */
const shorter = ({ request, ...sought }: Sought): Sought => ({
  ...sought,
  request:
    hasGrown({ ...sought, request }) && request?.end
      ? { ...request, end: request.end - PAGE_SIZE }
      : undefined,
});

function useList(sought: Sought) {
  const { request, requestAway, isAway } = sought;
  const call = callFor(sought);
  const here = useAnswer(care, call, request, ONCE);
  const before = shorter(sought);
  const held = useAnswer(care, callFor(before), before.request, ONCE);
  const away = useAnswer(myCareTeam, searchCalls.getOosFindCareRequest, requestAway, ONCE);
  if (isAway) return { ...away, growth: away.state, question: requestAway, listAgain: undefined };
  const { state, answer } = held.answer && !here.answer ? held : here;
  return {
    state,
    answer: answer as ProviderList | null,
    retry: here.retry,
    growth: here.state,
    question: request,
    listAgain: creatorOf(care.typeOf(call.request))(request),
  };
}

/** One page of the providers that were found. Their costs come into the same rows as soon as they are known. */
export function useProviderList(rules: SearchRules) {
  const sought = useSearchRequest(rules);
  const { isAway, isOlder } = sought;
  const { state, answer, retry, growth, question, listAgain } = useList(sought);
  const start = useSelector((root: object) => myCareTeam.read(root).startNumber);
  const end = useSelector((root: object) => myCareTeam.read(root).endNumber);

  const { providerList, totalCount = 0, hash } = answer?.provider ?? {};
  const { hashValue, billingCode } = (answer ?? {}) as OutOfStateList;
  const search = JSON.stringify(question) ?? '';
  useSearchCount(search, state === 'loading');
  const isPricing = useListCosts({
    search,
    hash: isOlder ? undefined : hash || hashValue,
    procedureCode: billingCode ?? sought.request?.procedurecode,
    listAgain,
  });

  // An answer that tells of no list, not even of an empty one, is none.
  const isBroken = state === 'shown' && !answer?.provider;
  const shown = isAway ? providerList?.slice(start - 1, end) : providerList;
  return {
    state: isBroken ? ('failed' as const) : state,
    retry,
    /** What has become of the rows that were asked for last, where the list grows. */
    growth,
    isAway,
    providers: (shown ?? []).map(providerMapList),
    total: totalCount,
    hash: hash || hashValue,
    isPricing,
  };
}
