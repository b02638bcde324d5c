import { saysSomething } from '@/services/response';
import type { Answered } from './useAnswer';

type State = Answered<unknown>['state'];

/** What a page has to say of a part of an answer that it can't do without: it may be missing in a good one. */
export const partState = (state: State, part: unknown): State =>
  state === 'shown' && !saysSomething(part) ? 'failed' : state;

/** What a page has to say of a list. An answer that tells of no list, not even of an empty one, is none. */
export function listState(state: State, list: readonly unknown[] | null | undefined) {
  const known = partState(state, list);
  return known === 'shown' && !list?.length ? ('empty' as const) : known;
}
