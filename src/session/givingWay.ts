import type { Send } from '@/services/client';
import { GIVEN_UP } from '@/services/response';
import { getSession } from './tokens';

/** Phones send five or six requests at a time. One that can wait leaves places for what the member asks next. */
const PLACES = 3;
/** In milliseconds. A silent back end keeps no place for longer, and nobody waits longer behind several of them. */
const PATIENCE = 5000;

/** Calls once: when it is called itself, or when it has waited for too long. */
function atLatest(call: () => void) {
  let isDone = false;
  const once = () => {
    clearTimeout(timer);
    if (!isDone) call();
    isDone = true;
  };
  const timer = setTimeout(once, PATIENCE);
  return once;
}

/** Lets requests that can wait go when few others are under way, so that no member waits behind them. */
export function givingWay(send: Send): Send {
  let underWay = 0;
  const waiting = new Set<() => void>();
  const waitForPlace = () =>
    new Promise<void>(resolve => {
      const go = atLatest(() => {
        waiting.delete(go);
        resolve();
      });
      waiting.add(go);
    });

  return async (operation, request, options) => {
    const session = getSession();
    const canWait = operation.canWait || options?.canWait;
    if (canWait && underWay >= PLACES) await waitForPlace();
    underWay += 1;
    const leave = atLatest(() => {
      underWay -= 1;
      const [next] = waiting;
      if (underWay < PLACES) next?.();
    });
    try {
      return getSession() === session ? await send(operation, request, options) : GIVEN_UP;
    } finally {
      leave();
    }
  };
}
