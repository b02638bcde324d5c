import { type AESEncryptionKey, AESSealedData, aesDecryptAsync } from 'expo-crypto';

/** The text that was sealed with this key. */
export const openWith = async (key: AESEncryptionKey, sealed: string) =>
  atob(await aesDecryptAsync(AESSealedData.fromCombined(sealed), key, { output: 'base64' }));
