import type { Answered } from './useAnswer';

/** What a page has to say of a list. An answer that tells of no list, not even of an empty one, is none. */
export function listState(state: Answered<unknown>['state'], list: readonly unknown[] | null | undefined) {
  if (state !== 'shown' || list?.length) return state;
  return list ? ('empty' as const) : ('failed' as const);
}
