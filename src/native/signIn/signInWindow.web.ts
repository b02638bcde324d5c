export const WINDOW = 'signIn';

/** What waits for its answer looks each second whether it is still there. */
export function closeWindow() {
  window.open('', WINDOW)?.close();
}
