import { digest, randomUUID } from './digest.web';
import { openSeal, seal } from './seal.web';

interface MemberKey {
  /** Stands for the key where others only have to tell one from another. */
  mark: object;
  member: string;
  secret: string;
  key: Promise<CryptoKey>;
}

let held: MemberKey | undefined;

async function keyFrom(secret: string) {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(secret));
  return crypto.subtle.importKey('raw', bytes, 'AES-GCM', false, ['encrypt', 'decrypt']);
}

/**
 * Whoever sits down next can read all that a browser stores. So the key to what it keeps for a member comes with their
 * sign-in, and stays in the memory until they leave. Where the back end has none, nothing opens a second time.
 */
export function takeKey(member: string, secret = `${randomUUID()}${randomUUID()}`) {
  if (held?.member !== member) held = { mark: {}, member, secret, key: keyFrom(secret) };
}

/** Only this one: the next member may have come meanwhile. */
export function dropKey(left: object | undefined) {
  if (held?.mark === left) held = undefined;
}

export const keyInHand = () => held?.mark;
export const isOpenFor = (member: string) => held?.member === member;

async function inHand() {
  if (!held) throw new Error('Nobody is signed in.');
  return held;
}

export const sealForMember = async (text: string) => seal(text, (await inHand()).key);
export const openForMember = async (sealed: string) => openSeal(sealed, (await inHand()).key);

export const sealToLast = sealForMember;
export const openLasting = openForMember;

/** A name that can't be found again by trying what it may stand for. */
export const hideName = async (name: string) => digest(`${(await inHand()).secret} ${name}`);
