import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { askSandbox, settled, signedIn } from './app';
import { journey } from './journey';

// The next request renews a token that expires within two minutes.
const HOLDS = 5;
process.env.TOKEN_SECONDS = String(120 + HOLDS);

const openClaims = (page: Page) => page.getByRole('link', { name: 'Claims' }).first().click();

/** Waits until nothing is running, not even a renewal, and the token is due for one. */
async function untilDue(page: Page) {
  await settled(page);
  await page.waitForTimeout((HOLDS + 0.5) * 1000);
}

journey('Ada stays signed in when her token ends', async () => {
  const page = await signedIn('ada');
  await untilDue(page);
  await openClaims(page);
  await settled(page);
  const requests = await askSandbox('requests');
  const told = requests.filter(
    ({ operation }: { operation: string }) => operation === 'setInterstitialContext',
  );
  assert.ok(told.length > 1, 'The back end learns which plan the new token is for');
  assert.equal(await page.getByText('Session Expired').count(), 0);
});

journey('A session that the provider won’t renew ends with a word to the member', async () => {
  const page = await signedIn('ada');
  await page.route('**/auth/oauth2/access_token', route => {
    const form = new URLSearchParams(route.request().postData() ?? '');
    form.set('refresh_token', 'revoked');
    return route.continue({ postData: form.toString() });
  });
  await untilDue(page);
  const told = page.getByText('Session Expired').waitFor();
  // The home may have sent a request itself in between. Then the link is gone.
  await Promise.race([told, openClaims(page)]);
  await told;
});
