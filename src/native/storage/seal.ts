import { AESEncryptionKey, aesEncryptAsync } from 'expo-crypto';
import { pause } from '../pause';
import { openWith } from './openWith';
import { readSecret, storeSecret } from './secureStore';

const KEY = 'savedStateKey';

async function makeKey() {
  const key = await AESEncryptionKey.generate();
  await storeSecret(KEY, await key.encoded('base64'));
  return key;
}

let making: Promise<AESEncryptionKey> | undefined;

/** Several things may be sealed at once before there is a key: all of them with the same. */
function newKey() {
  making ??= makeKey().finally(() => {
    making = undefined;
  });
  return making;
}

const readKey = async () => {
  const stored = await readSecret(KEY);
  return stored ? AESEncryptionKey.import(stored, 'base64') : undefined;
};

/** Base64 takes bytes alone: in JSON, any other letter can be written as its number. */
const asBytes = (json: string) =>
  json.replace(/[\u0080-\uffff]/g, letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Letters that are turned at a time: a plan's benefits would hold the page up. Three of them make four in base64. */
const PORTION = 3 * 0x4000;

async function toBase64(json: string) {
  let base64 = '';
  let rest = '';
  for (let at = 0; at < json.length; at += PORTION) {
    if (at) await pause();
    const bytes = rest + asBytes(json.slice(at, at + PORTION));
    const whole = bytes.length - (bytes.length % 3);
    base64 += btoa(bytes.slice(0, whole));
    rest = bytes.slice(whole);
  }
  return base64 + btoa(rest);
}

/** Makes JSON unreadable for everybody but this device. */
export async function seal(json: string): Promise<string> {
  const sealed = await aesEncryptAsync(await toBase64(json), (await readKey()) ?? (await newKey()));
  return sealed.combined('base64') as Promise<string>;
}

/** Fails for what was not sealed here, or was changed since. */
export async function openSeal(sealed: string): Promise<string> {
  const key = await readKey();
  if (!key) throw new Error('There is no key for this seal.');
  return openWith(key, sealed);
}

/** Whatever was sealed until now stays shut. */
export const forgetSealKey = () => storeSecret(KEY, '');
