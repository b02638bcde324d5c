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

/** If several things are sealed before there is a key, they all wait for the same new one. */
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

/** `btoa` accepts only bytes. In JSON, other characters can be written as escapes. */
const asBytes = (json: string) =>
  json.replace(/[\u0080-\uffff]/g, letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Characters encoded at a time, so that a plan's benefits don't freeze the page. Three bytes make four. */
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

/** Encrypts JSON so that only this device can read it. */
export async function seal(json: string): Promise<string> {
  const sealed = await aesEncryptAsync(await toBase64(json), (await readKey()) ?? (await newKey()));
  return sealed.combined('base64') as Promise<string>;
}

/** Fails for anything that wasn't sealed here or was changed since. */
export async function openSeal(sealed: string): Promise<string> {
  const key = await readKey();
  if (!key) throw new Error('There is no key for this seal.');
  return openWith(key, sealed);
}
