import { saysSomething } from '@/services/response';
import type { Answered } from './useAnswer';

type State = Answered<unknown>['state'];
type List = readonly unknown[] | null | undefined;

/** The state of a part of an answer that the page can't do without: a good answer may lack it. */
export const partState = (state: State, part: unknown): State =>
  state === 'shown' && !saysSomething(part) ? 'failed' : state;

/**
 * What a page has to say of a list. An answer that tells of no list, not even of an empty one, is none. Neither is a
 * list when the page can show nothing of what is in it: `shown` are the entries that make sense.
 */
export function listState(state: State, list: List, shown = list) {
  if (state !== 'shown' || shown?.length) return state;
  return list && !list.length ? ('empty' as const) : ('failed' as const);
}
