export const WINDOW = 'signIn';

/**
 * Firefox gets a tab instead of a small window: from there, it would offer to store the password in the tab of the app, where
 * the next person could read it.
 */
export const FEATURES = navigator.userAgent.includes('Firefox') ? { popup: 'no' } : {};

// A link on another website may have named the app's own tab so. The sign-in would then replace the app.
window.name = '';

/** The pending sign-in checks every second whether the window is still open, and so notices this. */
export function closeWindow() {
  window.open('', WINDOW)?.close();
}
