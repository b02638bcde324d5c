import type { Slice } from './makeSlice';

/** The slices whose code has loaded. A feature's slice joins the store when the feature first opens. */
const slices = new Map<string, Slice>();
const listeners = new Set<(slice: Slice) => void>();

export const registeredSlices = (): ReadonlyMap<string, Slice> => slices;

export function register(slice: Slice) {
  slices.set(slice.name, slice);
  for (const listener of listeners) listener(slice);
}

/** Reports the slices that are there and each one that comes. */
export function onSlice(listener: (slice: Slice) => void) {
  for (const slice of slices.values()) listener(slice);
  listeners.add(listener);
  return () => listeners.delete(listener);
}
