import type { UnknownAction } from 'redux';
import { creatorOf } from '@/slices/actions';
import { registeredSlices } from '@/slices/registry';
import { type Remembered, remembered, withRemembered } from '@/slices/remembered';

export type RootState = Readonly<Record<string, object>>;

/** A feature's code has loaded, and its slice has joined the store. */
export const sliceJoined = creatorOf<string>('SLICE_JOINED');

const { stateRestored } = remembered.actions;

/** Combines the slices whose code has loaded, and restores what the device had stored for them. */
export function rootReducer(state: RootState = {}, action: UnknownAction): RootState {
  const isRestored = action.type === stateRestored.type;
  const known = isRestored ? (action.payload as Remembered) : remembered.read(state).slices;
  const next: Record<string, object> = {};
  for (const [name, slice] of registeredSlices()) {
    const isNew = isRestored || (action.type === sliceJoined.type && action.payload === name);
    const before = isNew ? withRemembered(slice, state[name], known[name]) : state[name];
    next[name] = slice.reducer(before, action);
  }
  const names = Object.keys(next);
  const same = names.length === Object.keys(state).length && names.every(name => next[name] === state[name]);
  return same ? state : next;
}
