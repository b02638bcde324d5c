import { useSyncExternalStore } from 'react';
import { observable } from '../observable';

const isUsed = observable(false);

/** Somebody has been signed in on this page. */
export const noteUse = () => isUsed.change(true);

/**
 * Whether somebody has been signed in since the page was loaded. Until it is loaded afresh, browsers name pictures that
 * were on the page, and some offer to store the password.
 */
export const useIsPageUsed = () => useSyncExternalStore(isUsed.subscribe, isUsed.read);
