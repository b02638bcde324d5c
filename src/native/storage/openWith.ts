import { type AESEncryptionKey, AESSealedData, aesDecryptAsync } from 'expo-crypto';

/** In base64, of the twelve bytes that each seal begins with. */
const BEGINNING = 16;

/**
 * The text that this key has sealed. An Android takes a seal in base64 only when it comes in its two parts, and may leave
 * empty room behind the text.
 */
export async function openWith(key: AESEncryptionKey, sealed: string) {
  const parts = AESSealedData.fromParts(sealed.slice(0, BEGINNING), sealed.slice(BEGINNING));
  const text = atob(await aesDecryptAsync(parts, key, { output: 'base64' }));
  const end = text.indexOf('\0');
  return end < 0 ? text : text.slice(0, end);
}
