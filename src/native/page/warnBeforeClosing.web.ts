/**
 * Makes the browser ask before it reloads or closes the app, but only if something would be lost: nothing on the
 * page runs while the question is open, so a session that nobody uses wouldn't end.
 */
export function warnBeforeClosing(isNeeded = () => true) {
  const warn = (event: BeforeUnloadEvent) => {
    if (isNeeded()) event.preventDefault();
  };
  addEventListener('beforeunload', warn);
  return () => removeEventListener('beforeunload', warn);
}
