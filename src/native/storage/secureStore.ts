import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The device's secure store. Values that are unreadable, as after restoring a phone, count as lost. */
export const readSecret = async (key: string) => (await getItemAsync(key).catch(() => null)) ?? '';

/** An empty value removes the entry. */
export const storeSecret = (key: string, value: string) =>
  value ? setItemAsync(key, value) : deleteItemAsync(key);

/** Needs the member's face or finger, and fails without it. */
export const readLockedSecret = (key: string, authenticationPrompt: string) =>
  getItemAsync(key, { requireAuthentication: true, authenticationPrompt });

/** Android asks for face or finger before it locks a value, an iPhone only before it returns one. */
export async function storeLockedSecret(key: string, value: string, authenticationPrompt: string) {
  await deleteItemAsync(key);
  await setItemAsync(key, value, { requireAuthentication: true, authenticationPrompt });
}
