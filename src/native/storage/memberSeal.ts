import { openSeal, seal } from './seal';

export { digest as hideName } from './digest';

/** A phone has a keystore, and one owner: nothing here is locked at a sign-out. */
export const takeKey = (_member: string, _key?: string) => {};
export const dropKey = (_left: object | undefined) => {};
/** Changes with what can be opened. */
export const keyInHand = (): object | undefined => undefined;
export const isOpenFor = (_member: string) => true;

export const sealForMember = seal;
export const openForMember = openSeal;

/** For what outlives a sign-out, which takes the key of all else along. Nobody but the phone's owner gets at it. */
export const sealToLast = async (text: string) => text;
export const openLasting = async (text: string) => text;
