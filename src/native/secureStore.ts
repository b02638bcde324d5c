import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The device's secure store. What it can't read any more, such as after a restore of the phone, is lost. */
export const readSecret = async (key: string) => (await getItemAsync(key).catch(() => null)) ?? '';

/** An empty value removes the entry. */
export const storeSecret = (key: string, value: string) =>
  value ? setItemAsync(key, value) : deleteItemAsync(key);
