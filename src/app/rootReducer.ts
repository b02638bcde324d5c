import type { UnknownAction } from 'redux';
import { creatorOf } from '@/slices/actions';
import { registeredSlices } from '@/slices/registry';

export type RootState = Readonly<Record<string, object>>;

/** A feature's code has loaded, and its slice has joined the store. */
export const sliceJoined = creatorOf<string>('SLICE_JOINED');

/** Combines the slices whose code has loaded. */
export function rootReducer(state: RootState = {}, action: UnknownAction): RootState {
  const next: Record<string, object> = {};
  for (const [name, slice] of registeredSlices()) next[name] = slice.reducer(state[name], action);
  const names = Object.keys(next);
  const same = names.length === Object.keys(state).length && names.every(name => next[name] === state[name]);
  return same ? state : next;
}
