import { Linking, Platform } from 'react-native';
import { observable } from '../observable';

/** Where the provider's pages lead back to. Browsers have a page of their own for it: public/signed-in.html. */
export const RETURN_PATH = Platform.OS === 'web' ? 'signed-in.html' : 'signed-in';

/** An Android hands the way back from the provider to everybody who listens for links. */
function linkIn(address: string | null) {
  try {
    const link = new URL(address ?? '');
    return link.host === RETURN_PATH ? null : link;
  } catch {
    return null;
  }
}

/**
 * The newest link that the app was opened with, until it is followed. It is heard also while the system draws the app's
 * pages anew.
 */
export function listenForLinks() {
  const newest = observable<URL | null>(null);
  Linking.addEventListener('url', ({ url }) => {
    const link = linkIn(url);
    if (link) newest.change(link);
  });
  void Linking.getInitialURL().then(launch => newest.change(newest.read() ?? linkIn(launch)));
  return { ...newest, followed: () => newest.change(null) };
}
