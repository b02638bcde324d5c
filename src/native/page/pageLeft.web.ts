import type { LastForm } from './pageLeft';

/**
 * A member may go on to another address without signing out. Browsers keep the page as it was, for whoever presses
 * "back" next: here it starts anew, and shows nothing until then.
 */
addEventListener('pagehide', ({ persisted }) => {
  document.body.hidden = persisted;
});
addEventListener('pageshow', ({ persisted }) => {
  if (persisted) location.reload();
});

/** Sends last forms as the page goes: closed, loaded anew or left for another. */
export function onPageLeft(lastForms: () => LastForm[]) {
  const send = () => {
    for (const { address, fields } of lastForms()) navigator.sendBeacon(address, new URLSearchParams(fields));
  };
  addEventListener('pagehide', send);
  return () => removeEventListener('pagehide', send);
}
