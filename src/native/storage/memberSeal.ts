import { openSeal, seal } from './seal';

export { digest as hideName } from './digest';

/** A phone has a secure keystore and one owner, so nothing here is locked at sign-out. */
export const takeKey = (_member: string, _key?: string) => {};
export const dropKey = (_left: object | undefined) => {};
/** Changes whenever something else can be opened. */
export const keyInHand = (): object | undefined => undefined;
export const isOpenFor = (_member: string) => true;
/** Whether the member's next sign-in brings the same key. */
export const isKeyLasting = () => true;

export const sealForMember = seal;
export const openForMember = openSeal;

/** For what survives a sign-out, which removes all other keys. Only the phone's owner can read it. */
export const sealToLast = async (text: string) => text;
export const openLasting = async (text: string) => text;
