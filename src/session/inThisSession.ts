import { getSession } from './tokens';

/**
 * For what a page does as it closes. It no longer happens if the session has ended, because nothing of the member's may get
 * back into the emptied store.
 */
export function inThisSession(act: () => unknown) {
  const session = getSession();
  return () => {
    if (getSession() === session) act();
  };
}
