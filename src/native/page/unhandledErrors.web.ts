/** Reports errors that no code has caught. */
export function onUnhandledError(listener: (error: unknown) => void) {
  // Some events tell of no error, only of a drawing that took two steps.
  window.addEventListener('error', ({ error }) => error && listener(error));
  window.addEventListener('unhandledrejection', ({ reason }) => listener(reason));
}
