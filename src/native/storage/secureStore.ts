import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The device's secure store. What it can't read any more, such as after a restore of the phone, is lost. */
export const readSecret = async (key: string) => (await getItemAsync(key).catch(() => null)) ?? '';

/** An empty value removes the entry. */
export const storeSecret = (key: string, value: string) =>
  value ? setItemAsync(key, value) : deleteItemAsync(key);

/** Only the member's face or finger brings this value back. Fails when they don't. */
export const readLockedSecret = (key: string, authenticationPrompt: string) =>
  getItemAsync(key, { requireAuthentication: true, authenticationPrompt });

/** Android asks for face or finger before it locks a value, an iPhone only before it gives one back. */
export async function storeLockedSecret(key: string, value: string, authenticationPrompt: string) {
  await deleteItemAsync(key);
  await setItemAsync(key, value, { requireAuthentication: true, authenticationPrompt });
}
