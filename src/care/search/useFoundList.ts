import { type Read, useAnswer } from '@/module/useAnswer';
import type { ProviderList } from '@/services/member/findCare';
import { creatorOf } from '@/slices/actions';
import type { Slice } from '@/slices/makeSlice';
import { searchCalls } from '../calls/searchCalls';
import { myCareTeam } from '../state';
import { PAGE_SIZE } from './searchRequest';
import type { useSearchRequest } from './useSearchRequest';

const care: Slice = myCareTeam;
const ONCE = { takesHeld: true };

type Sought = ReturnType<typeof useSearchRequest>;

/** Within the plan's state: with costs or without, and what a list grows by apart. */
function callFor({ tellsCosts, isOlder }: Pick<Sought, 'tellsCosts' | 'isOlder'>, end: number): Read {
  if (tellsCosts) return searchCalls.getEpsFindCareProvidersList;
  return isOlder && end > PAGE_SIZE ? searchCalls.getMoreProviders : searchCalls.getFindCareProvidersList;
}

/** Asks the service that knows, and tells what it was asked. `listAgain` brings the same list with its costs. */
export function useFoundList({ request, requestAway, isAway, ...sought }: Sought) {
  const end = request?.end ?? PAGE_SIZE;
  const call = callFor(sought, end);
  const newest = useAnswer(care, call, request, ONCE);
  // A list that grows shows what it has until it has more.
  const shorter = end - PAGE_SIZE;
  const hasGrown = sought.isOlder && shorter > 0;
  const before = useAnswer(
    care,
    callFor(sought, shorter),
    hasGrown ? { ...request, end: shorter } : undefined,
    ONCE,
  );
  const away = useAnswer(myCareTeam, searchCalls.getOosFindCareRequest, requestAway, ONCE);
  if (isAway) return { ...away, growth: away.state, question: requestAway, listAgain: undefined };

  const { state, answer } = before.answer && !newest.answer ? before : newest;
  return {
    state,
    answer: answer as ProviderList | null,
    retry: newest.retry,
    growth: newest.state,
    question: request,
    listAgain: creatorOf(care.typeOf(call.request))(request),
  };
}
