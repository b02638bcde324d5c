import type { UnknownAction } from '@reduxjs/toolkit';
import { creatorOf, resetMember } from '@/slices/actions';
import { registeredSlices } from '@/slices/registry';

export type RootState = Readonly<Record<string, object>>;

/** A feature's code has loaded and its slice has joined the store. */
export const sliceJoined = creatorOf<string>('SLICE_JOINED');

/**
 * Combines the slices whose code has loaded. What the device saved for the others waits here untouched until their
 * feature opens, and goes when its member does.
 */
export function rootReducer(state: RootState = {}, action: UnknownAction): RootState {
  const next: Record<string, object> = action.type === resetMember.type ? {} : { ...state };
  for (const [name, { reducer, initialState }] of registeredSlices()) {
    const joins = action.type === sliceJoined.type && action.payload === name;
    next[name] = reducer(joins ? { ...initialState, ...state[name] } : state[name], action);
  }
  const names = Object.keys(next);
  const same = names.length === Object.keys(state).length && names.every(name => next[name] === state[name]);
  return same ? state : next;
}
