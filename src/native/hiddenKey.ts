import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/**
 * A key among the device's values that doesn't tell whoever looks there later what it is about. Browsers without a safe
 * connection can't hide it.
 */
export const hiddenKey = async (kind: string, about: string) =>
  `${kind} ${await digestStringAsync(CryptoDigestAlgorithm.SHA256, about).catch(() => about)}`;
