import type Cipher from 'expo-crypto/build/aes/ExpoCryptoAES';

const cipher: typeof Cipher = jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web').default;
const { fromCombined } = cipher.SealedData;
const decrypt = cipher.decryptAsync.bind(cipher);

cipher.SealedData.fromCombined = (sealed, config) => {
  if (typeof sealed === 'string') throw new TypeError('Cannot convert a text to bytes');
  return fromCombined(sealed, config);
};
cipher.decryptAsync = async (...question: Parameters<typeof decrypt>) =>
  btoa(`${atob(String(await decrypt(...question)))}${'\0'.repeat(16)}`);

/** Replaces Android's encryption: it rejects a whole seal as text, and leaves space after decrypted text. */
export default cipher;
