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

/** Stands for an Android's cipher: it takes no whole seal as text, and leaves room behind what it opens. */
export default cipher;
