import AsyncStorage from '@react-native-async-storage/async-storage';

/** Small values that belong to the device, not to a member: they survive sign-outs. Never secrets. */
export const readItem = async (key: string) => (await AsyncStorage.getItem(key)) ?? '';

export const storeItem = (value: string, key: string) => AsyncStorage.setItem(key, value);

export const removeItems = (keys: readonly string[]) => AsyncStorage.multiRemove([...keys]);

/** The keys that start like this. */
export const findItems = async (beginning: string) =>
  (await AsyncStorage.getAllKeys()).filter(key => key.startsWith(beginning));

/** All items whose keys start like this. */
export async function readItems(beginning: string): Promise<ReadonlyMap<string, string>> {
  const items = await AsyncStorage.multiGet(await findItems(beginning));
  return new Map(items.map(([key, value]) => [key, value ?? '']));
}
