import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { readSecret, storeSecret } from './secureStore';

const KEY = 'savedStateKey';

async function newKey() {
  const key = await AESEncryptionKey.generate();
  await storeSecret(KEY, await key.encoded('base64'));
  return key;
}

const readKey = async () => {
  const stored = await readSecret(KEY);
  return stored ? AESEncryptionKey.import(stored, 'base64') : undefined;
};

/** Base64 takes bytes alone: in JSON, any other letter can be written as its number. */
const asBytes = (json: string) =>
  json.replace(/[\u0080-\uffff]/g, letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Makes JSON unreadable for everybody but this device. */
export async function seal(json: string): Promise<string> {
  const sealed = await aesEncryptAsync(btoa(asBytes(json)), (await readKey()) ?? (await newKey()));
  return sealed.combined('base64') as Promise<string>;
}

/** Fails for what was not sealed here, or was changed since. */
export async function openSeal(sealed: string): Promise<string> {
  const key = await readKey();
  if (!key) throw new Error('There is no key for this seal.');
  return atob(await aesDecryptAsync(AESSealedData.fromCombined(sealed), key, { output: 'base64' }));
}

/** Whatever was sealed until now stays shut. */
export const forgetSealKey = () => storeSecret(KEY, '');
