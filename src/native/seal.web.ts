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

/** Older browsers have no such streams, and keep what they seal as it is. */
const canShrink = 'CompressionStream' in globalThis;

const through = (content: BlobPart, stream: CompressionStream | DecompressionStream) =>
  new Response(new Blob([content]).stream().pipeThrough(stream)).arrayBuffer();

async function readKey() {
  const stored = await readSecret(KEY);
  if (!stored) throw new Error('There is no key for this seal.');
  return crypto.subtle.importKey('raw', bytesOf(stored), 'AES-GCM', false, ['encrypt', 'decrypt']);
}

async function newKey() {
  await storeSecret(KEY, toBase64(crypto.getRandomValues(new Uint8Array(32))));
  return readKey();
}

/** Makes a text unreadable for everybody but this tab. Smaller first: a plan's benefits would hold the page up. */
export async function seal(text: string): Promise<string> {
  const key = await readKey().catch(newKey);
  const iv = crypto.getRandomValues(new Uint8Array(NONCE));
  const content = canShrink
    ? await through(text, new CompressionStream('gzip'))
    : new TextEncoder().encode(text);
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, content);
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
  return new TextDecoder().decode(
    canShrink ? await through(opened, new DecompressionStream('gzip')) : opened,
  );
}

/** Whatever was sealed until now stays shut. */
export const forgetSealKey = () => storeSecret(KEY, '');
