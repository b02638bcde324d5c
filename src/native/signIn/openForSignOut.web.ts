import { keepInTab } from '../page/keptInTab.web';
import { PAGE_LEFT } from './cameBack.web';

/** The provider ends its session and leads back to the app, which starts anew: nothing of the last member is left. */
export async function openForSignOut(
  endpoint: string,
  query: Record<string, string>,
  returnsTo: string,
  mayLeave: Promise<boolean>,
) {
  // A sign-in that begins meanwhile would be cut off.
  document.body.inert = true;
  if (await mayLeave) {
    keepInTab(PAGE_LEFT, location.pathname + location.search);
    location.replace(`${endpoint}?${new URLSearchParams({ ...query, post_logout_redirect_uri: returnsTo })}`);
  } else document.body.inert = false;
}
