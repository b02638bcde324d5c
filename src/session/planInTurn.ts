import type { Send } from '@/services/client';
import { GIVEN_UP } from '@/services/response';
import { getSession, getWhose, watchWhose } from './tokens';

/**
 * Some back ends ignore which plan a request names, and use the one they were told about last. So while they
 * are being told about one plan, the message about another waits: if the two arrived in the wrong order, all
 * further requests would concern the wrong person. Each session starts anew, so nobody waits for the last
 * member.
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
