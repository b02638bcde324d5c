/** In milliseconds: a window that closes takes a moment to show the tab behind it. */
const MOMENT = 3000;

const isVisible = () => document.visibilityState === 'visible';

/** Whether this tab is in front, now or in a moment. */
export async function isSeen() {
  if (isVisible()) return true;
  await new Promise<void>(resolve => {
    document.addEventListener('visibilitychange', () => resolve(), { once: true });
    setTimeout(resolve, MOMENT);
  });
  return isVisible();
}
