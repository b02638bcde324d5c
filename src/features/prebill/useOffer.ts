/*
 * Gives the offer from the store and loads it on mount if it isn't there yet. The prebill page and
 * the comparison can therefore share one answer, and a retry asks again in any case.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { listState } from '@/module/listState';
import { ask } from '@/slices/flowMiddleware';
import { Prebill } from './state';

const { prebillRequest } = Prebill.actions;

/** This year's and next year's plan. `onKnown` is called once, when they have loaded or failed. */
export function useOffer(onKnown?: () => void) {
  const { dispatch, getState } = useStore<object>();
  const { data, fetching, error } = useSelector(Prebill.read);
  const load = () => ask({ dispatch }, prebillRequest());
  const begin = useEffectEvent(async () => {
    if (!Prebill.read(getState()).data) await load();
    onKnown?.();
  });
  useEffect(() => void begin(), []);
  const offer = data?.data;
  // Until the effect has run there is neither data nor an error. Counting that as loading keeps
  // the first render from showing an empty offer.
  const isLoading = fetching || (!data && !error);
  const state = listState(isLoading ? 'loading' : error ? 'failed' : 'shown', offer?.memberPlans);
  return { state, plans: offer?.memberPlans ?? [], content: offer?.prebillContent ?? {}, retry: load };
}
