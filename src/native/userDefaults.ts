import AsyncStorage from '@react-native-async-storage/async-storage';

/** Small values that belong to the device and not to a member: they outlive sign-outs. Never secrets. */
export const readItem = async (key: string) => (await AsyncStorage.getItem(key)) ?? '';

export const storeItem = (value: string, key: string) => AsyncStorage.setItem(key, value);

export const removeItems = (keys: readonly string[]) => AsyncStorage.multiRemove([...keys]);

export const readKeysOf = async (beginning: string) =>
  (await AsyncStorage.getAllKeys()).filter(key => key.startsWith(beginning));

/** Removes all whose keys begin so. */
export const removeItemsOf = async (beginning: string) => removeItems(await readKeysOf(beginning));
