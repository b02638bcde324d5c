import { useEffect, useState } from 'react';
import type { Answered } from '@/module/useAnswer';

type Part = Pick<Answered<unknown>, 'state' | 'retry'>;

/** Nobody waits longer for a part of the page than for the page. */
const PATIENCE = 3000;

/**
 * A page and the parts that it has asked for. A part that came late would move those below it under the finger: the page
 * opens when all are there, or when the last ones take too long. Another try asks for all that didn't come.
 */
export function useTogether(page: Part, parts: readonly Part[]): Part {
  const [waits, setWaits] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setWaits(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const isComing = parts.some(({ state }) => state === 'loading');
  // A part that is asked for anew doesn't close the page again.
  if (waits && page.state === 'shown' && !isComing) setWaits(false);
  return {
    state: page.state === 'shown' && waits && isComing ? 'loading' : page.state,
    retry: () => {
      for (const { retry } of [page, ...parts.filter(({ state }) => state === 'failed')]) retry();
    },
  };
}
