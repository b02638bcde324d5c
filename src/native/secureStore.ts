import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The device's secure store. An empty value removes the entry. */
export const readSecret = async (key: string) => (await getItemAsync(key)) ?? '';

export const storeSecret = (key: string, value: string) =>
  value ? setItemAsync(key, value) : deleteItemAsync(key);
