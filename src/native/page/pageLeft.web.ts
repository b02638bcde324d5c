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

/** Sends this form when the page is closed, reloaded or left. */
export function onPageLeft(lastForm: () => LastForm | undefined) {
  const send = () => {
    const form = lastForm();
    if (form) navigator.sendBeacon(form.address, new URLSearchParams(form.fields));
  };
  addEventListener('pagehide', send);
  return () => removeEventListener('pagehide', send);
}
