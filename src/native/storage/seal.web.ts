import { pause } from '../pause';
import { bytesOf } from './bytesOf';
import { readSecret, storeSecret } from './secureStore';

const KEY = 'savedStateKey';
const NONCE = 12;
/** As many bytes as one call accepts. */
const PORTION = 0x8000;

function toBase64(bytes: Uint8Array) {
  const portions: string[] = [];
  for (let at = 0; at < bytes.length; at += PORTION)
    portions.push(String.fromCharCode(...bytes.subarray(at, at + PORTION)));
  return btoa(portions.join(''));
}

/** Older browsers can't compress, and seal the text as it is. */
const canShrink = 'CompressionStream' in globalThis;

const bytesIn = (stream: ReadableStream) => new Response(stream).arrayBuffer();

/** Compresses the text, a portion at a time: a plan's benefits would freeze the page. */
function shrink(text: string) {
  let at = 0;
  const portions = new ReadableStream<string>({
    async pull(stream) {
      if (at) await pause();
      stream.enqueue(text.slice(at, at + PORTION));
      at += PORTION;
      if (at >= text.length) stream.close();
    },
  });
  return bytesIn(portions.pipeThrough(new TextEncoderStream()).pipeThrough(new CompressionStream('gzip')));
}

const grow = (bytes: Uint8Array<ArrayBuffer>) =>
  bytesIn(new Blob([bytes]).stream().pipeThrough(new DecompressionStream('gzip')));

/** In bytes. The next person could guess from a length whether something is planned or empty. */
const STEP = 2048;
const END = 0x80;

function pad(content: Uint8Array) {
  const padded = new Uint8Array(Math.ceil((content.length + 1) / STEP) * STEP);
  padded.set(content);
  padded[content.length] = END;
  return padded;
}

const unpad = (padded: Uint8Array<ArrayBuffer>) => padded.subarray(0, padded.lastIndexOf(END));

async function readKey() {
  const stored = await readSecret(KEY);
  if (!stored) throw new Error('There is no key for this seal.');
  return crypto.subtle.importKey('raw', bytesOf(stored), 'AES-GCM', false, ['encrypt', 'decrypt']);
}

async function newKey() {
  await storeSecret(KEY, toBase64(crypto.getRandomValues(new Uint8Array(32))));
  return readKey();
}

/** Encrypts a text so that only this tab, or whoever has `ownKey`, can read it. */
export async function seal(text: string, ownKey?: Promise<CryptoKey>): Promise<string> {
  const key = await (ownKey ?? readKey().catch(newKey));
  const iv = crypto.getRandomValues(new Uint8Array(NONCE));
  const content = canShrink ? new Uint8Array(await shrink(text)) : new TextEncoder().encode(text);
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, pad(content));
  const bytes = new Uint8Array(NONCE + sealed.byteLength);
  bytes.set(iv);
  bytes.set(new Uint8Array(sealed), NONCE);
  return toBase64(bytes);
}

/** Fails for anything that wasn't sealed here or was changed since. */
export async function openSeal(sealed: string, ownKey?: Promise<CryptoKey>): Promise<string> {
  const key = await (ownKey ?? readKey());
  const bytes = bytesOf(sealed);
  const iv = bytes.subarray(0, NONCE);
  const padded = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, bytes.subarray(NONCE));
  const opened = unpad(new Uint8Array(padded));
  return new TextDecoder().decode(canShrink ? await grow(opened) : opened);
}
