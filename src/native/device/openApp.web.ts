import { Linking } from 'react-native';

/** A browser can't tell whether the app is installed, so it opens the store. */
export async function openApp(_address: string, store: string): Promise<'app' | 'store'> {
  await Linking.openURL(store).catch(() => {});
  return 'store';
}
