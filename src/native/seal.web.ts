import { bytesOf } from './bytesOf';
import { readSecret, storeSecret } from './secureStore';

const KEY = 'savedStateKey';
const NONCE = 12;
/** As many bytes as one call takes. */
const PORTION = 0x8000;

function toBase64(bytes: Uint8Array) {
  const portions: string[] = [];
  for (let at = 0; at < bytes.length; at += PORTION)
    portions.push(String.fromCharCode(...bytes.subarray(at, at + PORTION)));
  return btoa(portions.join(''));
}

async function readKey() {
  const stored = await readSecret(KEY);
  if (!stored) throw new Error('There is no key for this seal.');
  return crypto.subtle.importKey('raw', bytesOf(stored), 'AES-GCM', false, ['encrypt', 'decrypt']);
}

async function newKey() {
  await storeSecret(KEY, toBase64(crypto.getRandomValues(new Uint8Array(32))));
  return readKey();
}

/** Makes a text unreadable for everybody but this tab. */
export async function seal(text: string): Promise<string> {
  const key = await readKey().catch(newKey);
  const iv = crypto.getRandomValues(new Uint8Array(NONCE));
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
  const bytes = new Uint8Array(NONCE + sealed.byteLength);
  bytes.set(iv);
  bytes.set(new Uint8Array(sealed), NONCE);
  return toBase64(bytes);
}

/** Fails for what was not sealed here, or was changed since. */
export async function openSeal(sealed: string): Promise<string> {
  const key = await readKey();
  const bytes = bytesOf(sealed);
  const iv = bytes.subarray(0, NONCE);
  const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, bytes.subarray(NONCE));
  return new TextDecoder().decode(opened);
}

/** Whatever was sealed until now stays shut. */
export const forgetSealKey = () => storeSecret(KEY, '');
