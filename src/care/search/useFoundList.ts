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

/** For searches within the plan's state: the call with or without costs, or the one for more rows of a growing list. */
function callFor({ tellsCosts, isOlder }: Pick<Sought, 'tellsCosts' | 'isOlder'>, end: number): Read {
  if (tellsCosts) return searchCalls.getEpsFindCareProvidersList;
  return isOlder && end > PAGE_SIZE ? searchCalls.getMoreProviders : searchCalls.getFindCareProvidersList;
}

/**
 * Sends the search to the right service, and returns it with the answer. `listAgain` reloads the same list with its
 * costs.
 */
export function useFoundList({ request, requestAway, isAway, ...sought }: Sought) {
  const end = request?.end ?? PAGE_SIZE;
  const call = callFor(sought, end);
  const newest = useAnswer(care, call, request, ONCE);
  // A growing list keeps showing its current rows until it has more.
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
