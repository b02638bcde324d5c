import { useSyncExternalStore } from 'react';
import { observable } from '../observable';

const TYPED = 'passwordTyped';

const isOffered = observable(false);

addEventListener(
  'input',
  ({ target }) => {
    // While it is shown, the field has another type.
    if (!(target instanceof Element) || !target.matches('[type=password], [autocomplete$=password]')) return;
    sessionStorage.setItem(TYPED, 'yes');
    isOffered.change(true);
  },
  true,
);

// A load doesn't end an offer whose window is open. When somebody closes that, the page gets the focus back.
if (sessionStorage.getItem(TYPED)) {
  sessionStorage.removeItem(TYPED);
  const comeBack = () => isOffered.change(true);
  addEventListener('blur', () => addEventListener('focus', comeBack, { once: true }), { once: true });
}

/**
 * Whether the browser may be offering to store a password that somebody has typed. It shows that password to whoever
 * opens the offer, until the page is loaded afresh.
 */
export const usePasswordOffer = () => useSyncExternalStore(isOffered.subscribe, isOffered.read);
