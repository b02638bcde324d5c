import { type AESEncryptionKey, AESSealedData, aesDecryptAsync } from 'expo-crypto';

/** The base64 length of the twelve bytes that each seal begins with. */
const BEGINNING = 16;

/**
 * The text that was sealed with this key. Android accepts a base64 seal only in its two parts, and may leave
 * empty space after the text.
 */
export async function openWith(key: AESEncryptionKey, sealed: string) {
  const parts = AESSealedData.fromParts(sealed.slice(0, BEGINNING), sealed.slice(BEGINNING));
  const text = atob(await aesDecryptAsync(parts, key, { output: 'base64' }));
  const end = text.indexOf('\0');
  return end < 0 ? text : text.slice(0, end);
}
