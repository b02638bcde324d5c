/** Reports errors that no code has caught. */
export function onUnhandledError(listener: (error: unknown) => void) {
  // Some events carry no error, and only say that a layout took two steps.
  window.addEventListener('error', ({ error }) => error && listener(error));
  window.addEventListener('unhandledrejection', ({ reason }) => listener(reason));
}
