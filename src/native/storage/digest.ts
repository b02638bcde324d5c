import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

export { randomUUID } from 'expo-crypto';

/** Tells texts apart without telling what they say. */
export const digest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
