import assert from 'node:assert/strict';
import { settled, signedIn } from './app';
import { journey } from './journey';

// A token that ends in two minutes is renewed with the next request.
process.env.TOKEN_SECONDS = '121';

journey('Ada stays signed in when her token ends', async () => {
  const page = await signedIn('ada');
  await page.waitForTimeout(1500);
  await page.getByRole('button', { name: 'Menu' }).click();
  await settled(page);
  const requests = await (await fetch(new URL('/sandbox/requests', page.url()))).json();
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
  await page.waitForTimeout(1500);
  const told = page.getByText('Session Expired').waitFor();
  // The home may have asked for something by itself meanwhile: then there is no menu any more.
  await Promise.race([told, page.getByRole('button', { name: 'Menu' }).click()]);
  await told;
});
