import { useSyncExternalStore } from 'react';

let isPrinting = false;
const listeners = new Set<() => void>();

function turn(to: boolean) {
  isPrinting = to;
  for (const listener of listeners) listener();
}

addEventListener('beforeprint', () => turn(true));
addEventListener('afterprint', () => turn(false));

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** True while the browser takes the page to paper, where nothing can be opened. */
export const useIsPrinting = () => useSyncExternalStore(subscribe, () => isPrinting);
