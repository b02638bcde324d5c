const warn = (event: BeforeUnloadEvent) => event.preventDefault();

/** Makes the browser ask before it reloads or closes the app. */
export function warnBeforeClosing() {
  window.addEventListener('beforeunload', warn);
  return () => window.removeEventListener('beforeunload', warn);
}
