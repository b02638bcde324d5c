/*
 * Keeps the providers picked for comparison in the care team's state. The hook subscribes to the
 * list for drawing, while adding reads the store afresh and ends with an alert if the list is
 * full.
 */
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { addToCompareProvider, isCompareFull, isSameProvider, type ProviderFacts } from '../selectors';
import { myCareTeam } from '../state';

const { actions } = myCareTeam;

const FEWEST = 2;

/** The element below a list that shows the picked providers. */
export const COMPARE_BAR = 'compare-bar';

/** The providers picked for comparison, three at most, with functions to add and remove them. */
export function useCompare() {
  const store = useStore<object>();
  const texts = useTexts('providerSearch');
  const compared = useSelector((root: object) => myCareTeam.read(root).compareProvider);
  const isCompared = (provider: ProviderFacts) => compared.some(other => isSameProvider(other, provider));

  const handleCompareProvider = (provider: ProviderFacts) => {
    // Read at the moment of the press rather than from the last render, so that a second quick
    // press already counts the first one.
    const now = myCareTeam.read(store.getState()).compareProvider;
    if (isCompareFull(now)) {
      showAlert({ title: texts.providerSearch, message: texts.compareLimitReached, dismissable: false });
      return;
    }
    sendEvent('compare_tray_add', {});
    store.dispatch(actions.addCompareProvider(addToCompareProvider(now, provider)));
  };
  // The action carries the list that remains, not the provider to take out.
  const takeOut = (provider: ProviderFacts) =>
    store.dispatch(actions.removeCompareProvider(compared.filter(other => !isSameProvider(other, provider))));

  // One provider alone can't be compared, so `isEnough` is true from two on.
  return { compared, isEnough: compared.length >= FEWEST, isCompared, handleCompareProvider, takeOut };
}
