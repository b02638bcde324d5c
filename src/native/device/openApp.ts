import { Linking } from 'react-native';

/** Opens another company's app, or its page in the store, and returns which of the two. */
export async function openApp(address: string, store: string): Promise<'app' | 'store'> {
  const isThere = Boolean(address) && (await Linking.canOpenURL(address).catch(() => false));
  await Linking.openURL(isThere ? address : store).catch(() => {});
  return isThere ? 'app' : 'store';
}
