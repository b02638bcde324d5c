import { useEffect, useEffectEvent } from 'react';
import { useIsCovered } from '../page/useIsCovered';

/**
 * So many presses in a row stay in the app. Browsers let a page add to their history only while somebody uses it, so
 * each press on the page fills the reserve up again.
 */
const RESERVE = 8;

const placeIn = (state: unknown) => Number(Object(state).appBack ?? 0);

let place = placeIn(history.state);
let takers: readonly (() => boolean)[] = [];

function fillReserve() {
  for (; place < RESERVE; place++) history.pushState({ appBack: place + 1 }, '');
}

/** As on a phone, an open dialog is asked before the page below it. */
function closeDialog() {
  if (!document.querySelector('[aria-modal="true"]')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  return true;
}

function react({ state }: PopStateEvent) {
  const isBack = placeIn(state) < place;
  place = placeIn(state);
  if (!isBack || closeDialog() || [...takers].reverse().some(take => take())) return;
  // Nobody wants to keep the member here.
  history.go(-place - 1);
}

addEventListener('popstate', react);
for (const use of ['click', 'keydown']) addEventListener(use, fillReserve, { capture: true });

/** Whether a press of the back button that no page takes may leave the app. */
export const mayLeaveApp = true;

/** The browser's back button does what the phone's does. */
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
