import { saysSomething } from '@/services/response';
import type { Answered } from './useAnswer';

type State = Answered<unknown>['state'];
type List = readonly unknown[] | null | undefined;

/** For a part of an answer that the page needs: even a successful answer may lack it. */
export const partState = (state: State, part: unknown): State =>
  state === 'shown' && !saysSomething(part) ? 'failed' : state;

/**
 * The state of a list. An answer without any list, even an empty one, counts as failed. So does a list in
 * which the page can't show anything: `shown` are its usable entries.
 */
export function listState(state: State, list: List, shown = list) {
  if (state !== 'shown' || shown?.length) return state;
  return list && !list.length ? ('empty' as const) : ('failed' as const);
}
