import { useSyncExternalStore } from 'react';
import { observable } from '../observable';

const TYPED = 'passwordTyped';

const isUsed = observable(false);

/** Somebody has been signed in on this page. */
export const noteUse = () => isUsed.change(true);

addEventListener(
  'input',
  ({ target }) => {
    // While it is shown, the field has another type.
    if (!(target instanceof Element) || !target.matches('[type=password], [autocomplete$=password]')) return;
    sessionStorage.setItem(TYPED, 'yes');
    noteUse();
  },
  true,
);

// A load doesn't end an offer whose window is open. When somebody closes that, the page gets the focus back.
if (sessionStorage.getItem(TYPED)) {
  sessionStorage.removeItem(TYPED);
  addEventListener('blur', () => addEventListener('focus', noteUse, { once: true }), { once: true });
}

/**
 * Whether somebody has signed in or typed a password since the page was loaded. Until it is loaded afresh, browsers offer
 * to store that password, which shows it to whoever opens the offer, and name pictures that were on the page.
 */
export const useIsPageUsed = () => useSyncExternalStore(isUsed.subscribe, isUsed.read);
