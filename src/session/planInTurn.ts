import type { Send } from '@/services/client';
import { GIVEN_UP } from '@/services/response';
import { getSession, getWhose, watchWhose } from './tokens';

/**
 * A back end that doesn't heed which plan a request names goes by the one that it has heard of last. So while the news of
 * one is on its way, that of another waits: it could arrive first, and all that is asked and sent then would be somebody
 * else's. Each session has a plan of
 * its own, so nobody waits for whoever was here before.
 */
export function planInTurn(send: Send): Send {
  let session: unknown;
  let whose: string | undefined;
  let earlier: Promise<unknown> | undefined;
  let running = new Set<Promise<unknown>>();

  return async (operation, request, options) => {
    if (!operation.tellsPlan) return send(operation, request, options);
    const isOver = watchWhose();
    if (session !== getSession()) running = new Set();
    if (whose !== getWhose()) earlier = running.size ? Promise.allSettled([...running]) : undefined;
    [session, whose] = [getSession(), getWhose()];
    const tell = () => (isOver() ? GIVEN_UP : send(operation, request, options));
    const end = Promise.resolve(earlier ? earlier.then(tell) : tell());
    const now = running.add(end);
    return end.finally(() => now.delete(end));
  };
}
