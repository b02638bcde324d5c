import { digest, randomUUID } from './digest.web';
import { openSeal, seal } from './seal.web';

interface MemberKey {
  /** Identifies the key to code that only needs to tell keys apart. */
  mark: object;
  member: string;
  secret: string;
  isLasting: boolean;
  key: Promise<CryptoKey>;
}

let held: MemberKey | undefined;

async function keyFrom(secret: string) {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(secret));
  return crypto.subtle.importKey('raw', bytes, 'AES-GCM', false, ['encrypt', 'decrypt']);
}

/**
 * The next person at a browser can read all that it stores. So the key to a member's data comes with their
 * sign-in, and stays in memory until they leave. If the back end has none, the data can't be opened again.
 */
export function takeKey(member: string, lasting?: string) {
  if (held?.member === member) return;
  const secret = lasting ?? `${randomUUID()}${randomUUID()}`;
  held = { mark: {}, member, secret, isLasting: lasting !== undefined, key: keyFrom(secret) };
}

/** Only this key: the next member may have signed in meanwhile. */
export function dropKey(left: object | undefined) {
  if (held?.mark === left) held = undefined;
}

export const keyInHand = () => held?.mark;
export const isOpenFor = (member: string) => held?.member === member;
export const isKeyLasting = () => held?.isLasting ?? false;

async function inHand() {
  if (!held) throw new Error('Nobody is signed in.');
  return held;
}

export const sealForMember = async (text: string) => seal(text, (await inHand()).key);
export const openForMember = async (sealed: string) => openSeal(sealed, (await inHand()).key);

export const sealToLast = sealForMember;
export const openLasting = openForMember;

/** A name that nobody can guess by hashing likely values. */
export const hideName = async (name: string) => digest(`${(await inHand()).secret} ${name}`);
