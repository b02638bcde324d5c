import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { fillProviderPage, openApp, sendProviderPage, signedIn, signIn } from './app';
import { journey } from './journey';

async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Sign out' }).last().click();
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  // The provider's session must not be left for the next person at this browser.
  const isKnown = async () => (await page.context().cookies()).some(({ name }) => name === '_session');
  for (let tries = 0; tries < 50 && (await isKnown()); tries++) await page.waitForTimeout(100);
  assert.equal(await isKnown(), false);
}

for (const size of ['phone', 'tablet'] as const) {
  journey(`Ada signs in and out, then Carl signs in (${size})`, async () => {
    const page = await openApp({ size });
    await page.getByRole('button', { name: 'Sign in' }).waitFor();
    await checkAccessibility(page);

    await signIn(page, 'ada');
    await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
    await checkAccessibility(page);

    await signOut(page);
    await signIn(page, 'carl');
    await page.getByRole('heading', { name: 'Hello, Carl' }).waitFor();
  });
}

journey('Whoever loses the connection right after the start signs in once it is back', async () => {
  const page = await openApp();
  const loadedLater = /(__signIn|memberClient|identityProvider)-\w+\.js$/;
  await page.context().route(loadedLater, route => route.abort());
  await page.reload();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByText('No connection').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.context().unroute(loadedLater);
  await signIn(page, 'ada');
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
});

journey('Whose connection ends as the app loads gets another try', async () => {
  const page = await openApp();
  const code = /start2-\w+\.js$/;
  await page.route(code, route => route.abort());
  await page.reload();
  // "Try again" appears after some seconds.
  await page.evaluate(() => {
    for (const animation of document.getAnimations()) animation.finish();
  });
  await page.unroute(code);
  await page.getByRole('link', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
});

journey('Whose plan is slow to load can cancel meanwhile', async () => {
  const page = await openApp();
  let arrive = () => {};
  const arrival = new Promise<void>(resolve => {
    arrive = resolve;
  });
  await page.route(/MainTabNavigator-\w+\.js$/, route => arrival.then(() => route.continue()));
  await signIn(page, 'ada');
  await page.getByText('Opening your plan').waitFor();
  await page.getByRole('button', { name: 'Cancel' }).waitFor();
  arrive();
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
});

journey('Two people sign in at the same time, each in a tab of one browser', async () => {
  const ada = await openApp();
  const carl = await ada.context().newPage();
  await carl.goto(ada.url());
  const adas = await fillProviderPage(ada, 'ada');
  const carls = await fillProviderPage(carl, 'carl');
  await sendProviderPage(adas);
  await sendProviderPage(carls);
  await ada.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  await carl.getByRole('heading', { name: 'Hello, Carl' }).waitFor();
});

journey('Ada signs out while Kay types her password in another tab', async () => {
  const ada = await signedIn('ada');
  const kay = await ada.context().newPage();
  await kay.goto(ada.url());
  const kays = await fillProviderPage(kay, 'kay');
  await ada.bringToFront();
  await signOut(ada);
  await sendProviderPage(kays);
  await kay.bringToFront();
  await kay.getByRole('heading', { name: 'Hello, Kay' }).waitFor();
});

journey('A password that was typed as the user ID is soon gone', async () => {
  const provider = await fillProviderPage(await openApp(), 'Secret-77');
  await provider.getByRole('button', { name: 'Sign in' }).click();
  await provider.getByRole('alert').waitFor();
  const password = provider.getByLabel('Password');
  for (const key of ['Control+z', 'Control+Shift+z']) await password.press(key);
  assert.equal(await password.inputValue(), '');
  const closing = provider.waitForEvent('close');
  await provider.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 2 * 60_000;
  });
  await closing;
});

journey('A password that was typed into the wrong field and deleted doesn’t come back', async () => {
  const page = await openApp();
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Sign in' }).click();
  const provider = await opening;
  const field = provider.getByLabel('User ID');
  await field.pressSequentially('Secret-77');
  await field.press('Control+a');
  await field.press('Delete');
  const loading = provider.waitForEvent('load');
  await provider.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 2 * 60_000;
  });
  await loading;
  await provider.getByText('Nobody typed here for two minutes').waitFor();
  await field.press('Control+z');
  assert.equal(await field.inputValue(), '');
});

journey('Whoever comes back to a sign-in page that was left finds it empty', async () => {
  const provider = await fillProviderPage(await openApp(), 'Secret-77');
  await provider.goto('about:blank');
  await provider.goBack();
  assert.equal(await provider.getByLabel('User ID').inputValue(), '');
});

journey('Whoever wakes a device can’t send the password that was typed before it slept', async () => {
  const provider = await fillProviderPage(await openApp(), 'ada');
  const sent: string[] = [];
  provider.on('request', request => request.method() === 'POST' && sent.push(request.url()));
  const closing = provider.waitForEvent('close');
  // In one step, because the page looks at the clock every second.
  await provider.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 10 * 60_000;
    const button = document.querySelector<HTMLButtonElement>('.main');
    button?.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
    button?.click();
  });
  await closing;
  assert.deepEqual(sent, []);
});
