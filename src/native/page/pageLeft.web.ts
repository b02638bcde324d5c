import type { LastForm } from './pageLeft';

/**
 * A member may go to another address without signing out. The browser would keep the page for whoever presses
 * "back" next, so it is hidden, and reloaded on return.
 */
addEventListener('pagehide', ({ persisted }) => {
  document.body.hidden = persisted;
});
addEventListener('pageshow', ({ persisted }) => {
  if (persisted) location.reload();
});

/** Sends these forms when the page is closed, reloaded or left. */
export function onPageLeft(lastForms: () => LastForm[]) {
  const send = () => {
    for (const { address, fields } of lastForms()) navigator.sendBeacon(address, new URLSearchParams(fields));
  };
  addEventListener('pagehide', send);
  return () => removeEventListener('pagehide', send);
}
