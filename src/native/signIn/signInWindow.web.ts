export const WINDOW = 'signIn';

/** Windows take over this storage from the tab that opens them. `public/signed-in.html` only answers to its own. */
export function markWindow(state: string) {
  sessionStorage.setItem(WINDOW, state);
}

/** The pending sign-in checks every second whether the window is still open, and so notices this. */
export function closeWindow() {
  window.open('', WINDOW)?.close();
}
