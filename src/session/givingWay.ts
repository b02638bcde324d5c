import type { Send } from '@/services/client';
import { GIVEN_UP } from '@/services/response';
import { getSession } from './tokens';

/** Phones send five or six requests at a time. One that can wait leaves places for what the member asks next. */
const PLACES = 3;
/** In milliseconds. A back end that is silent for longer keeps no place from the others. */
const PATIENCE = 5000;

/** Lets requests that can wait go when few others are under way, so that no member waits behind them. */
export function givingWay(send: Send): Send {
  let underWay = 0;
  const waiting: (() => void)[] = [];
  return async (operation, request, options) => {
    const session = getSession();
    const canWait = operation.canWait || options?.canWait;
    if (canWait && underWay >= PLACES) await new Promise<void>(leave => waiting.push(leave));
    underWay += 1;
    let hasPlace = true;
    const leave = () => {
      if (!hasPlace) return;
      hasPlace = false;
      underWay -= 1;
      if (underWay < PLACES) waiting.shift()?.();
    };
    const timer = setTimeout(leave, PATIENCE);
    try {
      return getSession() === session ? await send(operation, request, options) : GIVEN_UP;
    } finally {
      clearTimeout(timer);
      leave();
    }
  };
}
