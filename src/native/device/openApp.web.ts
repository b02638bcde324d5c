import { Linking } from 'react-native';

/** A browser can't tell whether an app is there: it shows where to get it. */
export async function openApp(_address: string, store: string): Promise<'app' | 'store'> {
  await Linking.openURL(store).catch(() => {});
  return 'store';
}
