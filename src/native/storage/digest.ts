import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

export { randomUUID } from 'expo-crypto';

/** A hash, to compare texts without storing them. */
export const digest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
