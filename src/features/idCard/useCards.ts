import { useEffect, useEffectEvent } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import type { Store, UnknownAction } from 'redux';
import { ask, type SendOptions } from '@/slices/flowMiddleware';
import { isRunning } from '@/slices/isRunning';
import { idCard } from './state';

const { idCardInitRequest, idCardRequest, mailingAddressRequest, pcpRequestCard, virtualCardRequest } =
  idCard.actions;

const REQUESTS = {
  idCards: () => idCardRequest({}),
  virtualCard: () => virtualCardRequest({}),
  idCardInit: () => idCardInitRequest({}),
  pcp: () => pcpRequestCard(),
  addressResponse: () => mailingAddressRequest({}),
} satisfies Record<string, () => UnknownAction>;

export type Piece = keyof typeof REQUESTS;

/** Data that is only needed on pages that show a card. */
const CARD: readonly Piece[] = ['idCards', 'virtualCard'];

const isHeld = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value !== null);

/** Loads the data that is neither stored nor already loading. */
export function loadPieces(
  store: Pick<Store<object>, 'getState' | 'dispatch'>,
  pieces: readonly Piece[],
  options?: SendOptions,
) {
  const held = idCard.read(store.getState());
  const missing = pieces
    .filter(piece => !isHeld(held[piece]))
    .map((piece): UnknownAction => REQUESTS[piece]())
    // A request that was sent in advance may still be waiting behind others. If the member is waiting for the card, it
    // is sent again without that delay.
    .filter(request => !options?.canWait || !isRunning(store.getState(), request));
  return Promise.all(missing.map(request => ask(store, request, { isQuestion: true, ...options })));
}

/**
 * Loads what this session doesn't have yet, one group after the other. The card is shown as soon as it has loaded,
 * whatever happens to the rest.
 */
export function useCards(groups: readonly (readonly Piece[])[], { withCard }: { withCard: boolean }) {
  const store = useStore<object>();
  const load = async () => {
    for (const pieces of groups) {
      const wanted = pieces.filter(piece => withCard || !CARD.includes(piece));
      const outcomes = await loadPieces(store, wanted);
      // The session has ended, so the remaining data would belong to somebody else.
      if (outcomes.some(({ ended }) => ended === 'void')) return;
    }
  };
  const loadFirst = useEffectEvent(() => void load());
  const moves = useSelector((root: object) => idCard.read(root).moves);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new address removes the stored cards
  useEffect(() => loadFirst(), [moves]);

  const { cards, isFetching, error } = useSelector((root: object) => {
    const state = idCard.read(root);
    return {
      cards: state.idCards,
      isFetching: state.idCardFetching || state.idCardInitFetching,
      error: state.error,
    };
  }, shallowEqual);
  const failed = error?.response.status === 451 ? 'refused' : 'failed';
  const missing = error ? failed : cards ? 'empty' : 'loading';
  const state = cards?.length ? 'shown' : isFetching ? 'loading' : missing;
  return { state, load } as const;
}
