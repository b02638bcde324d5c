import { useEffect, useEffectEvent } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import type { Store } from 'redux';
import { isRunning } from '@/slices/isRunning';
import { idCard } from './state';

const { idCardInitRequest, idCardRequest, virtualCardRequest, pcpRequestCard } = idCard.actions;

const REQUESTS = {
  idCards: () => idCardRequest({}),
  virtualCard: () => virtualCardRequest({}),
  idCardInit: () => idCardInitRequest({}),
  pcp: () => pcpRequestCard(),
} as const;

export type Piece = keyof typeof REQUESTS;

const isHeld = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value !== null);

/** Asks for those pieces that are neither held nor on their way. */
export function loadPieces(
  { getState, dispatch }: Pick<Store<object>, 'getState' | 'dispatch'>,
  pieces: readonly Piece[],
) {
  const held = idCard.read(getState());
  for (const piece of pieces) {
    const request = REQUESTS[piece]();
    if (!isHeld(held[piece]) && !isRunning(getState(), request)) dispatch(request);
  }
}

/**
 * Asks for what this session has not brought yet, all at once: the card shows as soon as it is there, whatever becomes
 * of the rest.
 */
export function useCards(pieces: readonly Piece[]) {
  const store = useStore<object>();
  const load = () => loadPieces(store, pieces);
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);

  const { cards, isFetching, error } = useSelector((root: object) => {
    const state = idCard.read(root);
    return { cards: state.idCards, isFetching: state.idCardFetching, error: state.error };
  }, shallowEqual);
  const failed = error?.response.status === 451 ? 'refused' : 'failed';
  const missing = error ? failed : cards ? 'empty' : 'loading';
  const state = cards?.length ? 'shown' : isFetching ? 'loading' : missing;
  return { state, load } as const;
}
