import type { Send } from '@/services/client';
import { GIVEN_UP } from '@/services/response';
import { getSession } from './tokens';

/** Phones run five or six requests at once. Those that can wait leave places for what members do next. */
const PLACES = 3;
/** In milliseconds: a request holds a place no longer than this, and waits no longer for one. */
const PATIENCE = 5000;

/** The returned function calls `call` once: when it is called, or by itself after `PATIENCE`. */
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

/** Holds back requests that can wait while many others are in flight, so that members don't wait for them. */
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
