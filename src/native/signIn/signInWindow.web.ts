export const WINDOW = 'signIn';

// A link on another website may have named the app's own tab so. The sign-in would then replace the app.
window.name = '';

/** The pending sign-in checks every second whether the window is still open, and so notices this. */
export function closeWindow() {
  window.open('', WINDOW)?.close();
}
