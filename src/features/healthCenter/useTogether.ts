import { useEffect, useState } from 'react';
import type { Answered } from '@/module/useAnswer';

type State = Answered<unknown>['state'];

/** Nobody waits longer for a part of the page than for the page. */
const PATIENCE = 3000;

/**
 * The state of a page whose parts ask for themselves. A part that came late would move those below it under the finger:
 * the page opens when `isComing` says that all are there, or when the last ones take too long.
 */
export function useTogether(page: State, isComing: boolean): State {
  const [waits, setWaits] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setWaits(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // A part that is asked for anew doesn't close the page again.
  if (waits && page === 'shown' && !isComing) setWaits(false);
  return page === 'shown' && waits && isComing ? 'loading' : page;
}
