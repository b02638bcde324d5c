/*
 * Loads in two steps: `load` is handed to useOffer, which calls it once the offer's own request
 * has ended, and it then asks for the comparison. What both steps leave in the store is folded
 * into one page state, and the retry that is returned belongs to the step that still has to
 * succeed.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { trackVisit } from '@/member/trackVisit';
import { listState } from '@/module/listState';
import { sendScreenView } from '@/services/analytics';
import { ask } from '@/slices/flowMiddleware';
import { comparisonRequest, Prebill } from './state';
import { useOffer } from './useOffer';
import { count, RENEWAL } from './useSteps';

/** Compares the two plans of the offer. If that fails, the member is told once. */
export function useComparison() {
  const texts = useTexts('prebill');
  const { ok } = useTexts('general');
  const store = useStore<object>();
  const isHere = useIsHere();
  const { compare, compareError, compareFetching } = useSelector(Prebill.read);

  const load = async () => {
    // Built from the store at the time of the call, because the offer arrives after the first
    // render. Without a request nothing is asked, and it counts as failed.
    const request = comparisonRequest(store.getState());
    const end = request ? (await ask(store, request)).ended : 'failed';
    if (end === 'failed' && isHere.current)
      showAlert({ title: texts.alertTitle, message: texts.notAvailable, buttons: [{ title: ok }] });
  };
  const begin = useEffectEvent(() => {
    sendScreenView('prebillComparision');
    trackVisit(store, RENEWAL);
    count('show compare page', 'on landing of comparision plans');
  });
  useEffect(() => begin(), []);
  const offer = useOffer(load);

  const sections = compare?.data ?? [];
  const hasFailed = compareError || offer.plans.length !== 2;
  // Before anything has been asked there is neither an answer nor a failure, which counts as
  // loading. While the offer loads, its empty plan list already sets `hasFailed`, so loading has
  // to be tested first.
  const isLoading = compareFetching || offer.state === 'loading' || !(compare || hasFailed);
  const state = listState(
    isLoading ? 'loading' : hasFailed && !sections.length ? 'failed' : 'shown',
    compare?.data,
  );
  return { state, plans: offer.plans, sections, retry: offer.state === 'shown' ? load : offer.retry };
}
