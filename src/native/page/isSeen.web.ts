/**
 * In milliseconds. When the sign-in window closes, the browser may show another tab or another app, such as the one
 * with the member's code. It takes them a while to find this tab again.
 */
const PATIENCE = 30_000;

const isVisible = () => document.visibilityState === 'visible';

/** Whether this tab is in front, now or soon. */
export async function isSeen() {
  if (isVisible()) return true;
  await new Promise<void>(resolve => {
    document.addEventListener('visibilitychange', () => resolve(), { once: true });
    setTimeout(resolve, PATIENCE);
  });
  return isVisible();
}
