import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { ask } from '@/slices/flowMiddleware';
import { Prebill } from './state';

const { prebillRequest } = Prebill.actions;

/** This year's plan and the next one's. `onKnown` is called once, when they are there or have failed to come. */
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
  const state: 'shown' | 'loading' | 'failed' | 'empty' = offer?.memberPlans?.length
    ? 'shown'
    : fetching || (!data && !error)
      ? 'loading'
      : error
        ? 'failed'
        : 'empty';
  return { state, plans: offer?.memberPlans ?? [], content: offer?.prebillContent ?? {}, retry: load };
}
