import { openAuthSessionAsync } from 'expo-web-browser';
import { Platform } from 'react-native';

/** Android's browser keeps the provider's session, so it opens for a moment. An iPhone has kept nothing. */
export async function openForSignOut(
  endpoint: string,
  query: Record<string, string>,
  returnsTo: string,
  mayLeave: Promise<boolean>,
) {
  if (Platform.OS !== 'android' || !(await mayLeave)) return;
  if (!query.id_token_hint) throw new Error('No idToken available for logout');
  const search = new URLSearchParams({ ...query, post_logout_redirect_uri: returnsTo });
  await openAuthSessionAsync(`${endpoint}?${search}`, returnsTo);
}
