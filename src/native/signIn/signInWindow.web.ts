export const WINDOW = 'signIn';

/** The pending sign-in checks every second whether the window is still open, and so notices this. */
export function closeWindow() {
  window.open('', WINDOW)?.close();
}
