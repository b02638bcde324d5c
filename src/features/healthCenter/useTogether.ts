import { useEffect, useState } from 'react';
import type { Answered } from '@/module/useAnswer';

type Part = Pick<Answered<unknown>, 'state' | 'retry'>;

/** How long the page waits for its parts, in milliseconds. */
const PATIENCE = 3000;

/**
 * Combines a page with the parts that it has requested. A part that arrives late would move the content below while the
 * member is pressing it, so the page opens when all parts are there, or after a time limit. `retry` loads everything
 * that failed.
 */
export function useTogether(page: Part, parts: readonly Part[]): Part {
  const [waits, setWaits] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setWaits(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const isComing = parts.some(({ state }) => state === 'loading');
  // Parts that are loaded again don't hide the page.
  if (waits && page.state === 'shown' && !isComing) setWaits(false);
  return {
    state: page.state === 'shown' && waits && isComing ? 'loading' : page.state,
    retry: () => {
      for (const { retry } of [page, ...parts.filter(({ state }) => state === 'failed')]) retry();
    },
  };
}
