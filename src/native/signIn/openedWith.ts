import { Linking } from 'react-native';
import { observable } from '../observable';

/** Where the provider's pages return to on phones. */
export const RETURN_PATH = 'signed-in';

/** Android also passes the return from the provider to everything that listens for links. */
function linkIn(address: string | null | undefined) {
  try {
    const link = new URL(address ?? '');
    return link.host === RETURN_PATH ? null : link;
  } catch {
    return null;
  }
}

/**
 * The latest link that opened the app, until it is followed. This listens even while the system draws the
 * app's pages anew.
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
