import { useSyncExternalStore } from 'react';
import { observable } from '../observable';

const isPrinting = observable(false);

addEventListener('beforeprint', () => isPrinting.change(true));
addEventListener('afterprint', () => isPrinting.change(false));

/** True while the browser prints the page. On paper, nothing can be opened. */
export const useIsPrinting = () => useSyncExternalStore(isPrinting.subscribe, isPrinting.read);
