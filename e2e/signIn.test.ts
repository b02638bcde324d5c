import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import {
  askSandbox,
  fillProviderPage,
  loadedAnew,
  openApp,
  sendProviderPage,
  settled,
  signedIn,
  signIn,
} from './app';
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

journey('On a day without the plan’s texts, whoever was signed in here before gets home', async () => {
  const page = await openApp();
  // Leaves as soon as the texts have come, before the device has stored them.
  await Promise.all([page.waitForResponse(/content\.json/), page.reload()]);
  await signIn(page, 'ada');
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  await settled(page, 40);

  await page.context().route(/content\.json/, route => route.fulfill({ status: 503 }));
  await page.reload();
  await signIn(page, 'ada');
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
});

journey('Whoever loses the connection right after the start signs in once it is back', async () => {
  const page = await openApp();
  const tryInVain = async () => {
    await page.getByRole('button', { name: 'Sign in' }).click();
    await page.getByText('No connection').waitFor();
    await page.getByRole('button', { name: 'OK' }).click();
  };
  const loadedLater = /(__signIn|memberClient|identityProvider)-\w+\.js$/;
  await page.context().route(loadedLater, route => route.abort());
  await page.reload();
  await tryInVain();

  await page.context().unroute(loadedLater);
  await page.reload();
  await settled(page);
  await page.context().setOffline(true);
  await tryInVain();
  await page.context().setOffline(false);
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

journey(
  'Whoever signs out on a cut line leaves no page behind, and signs in again once the line is back',
  async () => {
    const page = await signedIn('ada');
    await page.getByRole('button', { name: 'Menu' }).click();
    const leave = page.getByRole('button', { name: 'Sign out' }).last();
    await leave.waitFor();
    await page.context().setOffline(true);
    await leave.click();
    await page.getByRole('heading', { name: /^Good / }).waitFor();
    assert.equal(await page.getByText('Ada').count(), 0);
    await page.context().setOffline(false);
    await signIn(page, 'carl');
    await page.getByRole('heading', { name: 'Hello, Carl' }).waitFor();
    await signOut(page);
    await page.goBack();
    await page.getByRole('heading', { name: /^Good / }).waitFor();
  },
);

journey('Whoever goes back from the provider’s page, even after mistakes there, can sign in', async () => {
  const page = await openApp();
  await fillProviderPage(page, 'first');
  for (const mistake of ['first', 'second']) {
    await page.getByLabel('User ID').fill(mistake);
    await page.getByLabel('Password').fill('any');
    await page.getByRole('button', { name: 'Sign in' }).click();
    await page.locator(`[value=${mistake}]`).waitFor();
  }
  for (let pages = 0; pages < 3; pages++) await page.goBack();
  await signIn(page, 'ada');
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
});

journey(
  'Whose plans can’t be loaded reads so until they close it, and the link that they opened waits',
  async () => {
    const page = await openApp({ path: '/page/claims' });
    await askSandbox('misbehave', { operation: 'requestUserInterstitial', status: 500 });
    const isLoadedAnew = loadedAnew(page);
    await signIn(page, 'ada');
    await isLoadedAnew;
    await askSandbox('misbehave', { operation: 'requestUserInterstitial' });
    await page.getByText('That didn’t work').waitFor();
    await page.getByRole('button', { name: 'OK' }).click();
    await signIn(page, 'ada');
    await page.getByText('1 to 10 of').waitFor();
  },
);

journey('Whoever goes back to the app without signing in finds the sign-in page as it was', async () => {
  const page = await openApp();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByRole('link', { name: 'Back to the app' }).click();
  await page.getByText('Forgot user ID or password?').waitFor();
  await settled(page);
  assert.equal(await page.getByRole('dialog').count(), 0);
});

journey(
  'The browser’s Back leads from a tab’s first page home, and there asks before it signs out',
  async () => {
    const page = await signedIn('ada');
    await page.getByRole('tab', { name: 'Find care' }).click();
    await page.getByRole('heading', { name: 'Your primary care doctor' }).waitFor();
    await page.goBack();
    await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
    await page.goBack();
    await page.getByRole('dialog', { name: 'Logout' }).getByRole('button', { name: 'Cancel' }).click();
    await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  },
);

journey('Whoever chooses Spanish before the sign-in reads their plan in Spanish', async () => {
  const page = await openApp();
  await page.getByRole('button', { name: 'Español' }).click();
  await page.getByRole('button', { name: 'Iniciar sesión' }).click();
  await page.locator('#userId').fill('emil');
  await page.locator('#password').fill('any');
  await page.getByRole('button', { name: 'Iniciar sesión' }).click();
  await page.getByRole('heading', { name: 'Hola, Emil' }).waitFor();
});

journey('Two people sign in at the same time, each in a tab of one browser', async () => {
  const ada = await openApp();
  const carl = await ada.context().newPage();
  await carl.goto(ada.url());
  await fillProviderPage(ada, 'ada');
  await fillProviderPage(carl, 'carl');
  await sendProviderPage(ada);
  await sendProviderPage(carl);
  await ada.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  await carl.getByRole('heading', { name: 'Hello, Carl' }).waitFor();
});

journey('Ada signs out while Kay types her password in another tab', async () => {
  const ada = await signedIn('ada');
  const kay = await ada.context().newPage();
  await kay.goto(ada.url());
  await fillProviderPage(kay, 'kay');
  await ada.bringToFront();
  await signOut(ada);
  await sendProviderPage(kay);
  await kay.bringToFront();
  await kay.getByRole('heading', { name: 'Hello, Kay' }).waitFor();
});
