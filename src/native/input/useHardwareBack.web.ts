import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import { keepAddress } from '../page/addressBar.web';
import { useIsCovered } from '../page/useIsCovered';

/**
 * How many back presses in a row stay in the app. Browsers let a page add to the history only while it is
 * being used, so every press on the page fills this reserve up again.
 */
const RESERVE = 8;

const placeIn = (state: unknown) => Number(Object(state).appBack ?? 0);

let place = placeIn(history.state);
let takers: readonly (() => boolean)[] = [];

/**
 * Browsers complete what somebody types to the address that they have counted most often. It must be the app's own, not
 * that of a link from a member's email. Only the last step shows the current one.
 */
function fillReserve() {
  if (place === RESERVE) return;
  for (; place < RESERVE; place++) history.pushState({ appBack: place + 1 }, '', '/');
  keepAddress();
}

/** As on a phone, an open dialog closes before the page below it. */
function closeDialog() {
  if (!document.querySelector('[aria-modal="true"]')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  return true;
}

function react({ state }: PopStateEvent) {
  const isBack = placeIn(state) < place;
  place = placeIn(state);
  keepAddress();
  if (!isBack) return;
  // As a press on the page's own button does: see `replaceWith` in `NavigationService`.
  Keyboard.dismiss();
  if (closeDialog() || [...takers].reverse().some(take => take())) return;
  // No page has handled it, so the member may leave the app.
  history.go(-place - 1);
}

addEventListener('popstate', react);
for (const use of ['click', 'keydown']) addEventListener(use, fillReserve, { capture: true });

/** Whether a back press that no page handles may leave the app. */
export const mayLeaveApp = true;

/** Makes the browser's back button work like the phone's. */
export function useHardwareBack(take: () => boolean, isActive = true) {
  const isCovered = useIsCovered();
  const answer = useEffectEvent(() => !isCovered() && take());
  useEffect(() => {
    if (!isActive) return;
    const taker = () => answer();
    takers = [...takers, taker];
    return () => {
      takers = takers.filter(other => other !== taker);
    };
  }, [isActive]);
}
