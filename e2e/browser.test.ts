import assert from 'node:assert/strict';
import { openApp, settled, signedIn, signIn, takeClock } from './app';
import { journey } from './journey';
import { openRoute } from './openRoute';

journey('The browser’s back button does what the phone’s does', async () => {
  const page = await signedIn('ada');
  const press = (name: string) => page.getByRole('button', { name }).last().click();
  await press('Menu');
  await page.getByRole('button', { name: 'Sign out' }).last().waitFor();
  await page.evaluate(() => history.back());

  // Only a closed menu can be opened.
  await press('Menu');
  await page.evaluate(() => history.back());

  await page.getByRole('link', { name: 'Claims' }).first().click();
  await page.getByRole('heading', { name: 'Claims' }).first().waitFor();
  await page.evaluate(() => history.back());
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  // A step forward opens no page, so the address stays that of the home.
  const address = await page.evaluate(() => {
    const isDone = new Promise(resolve => addEventListener('popstate', resolve, { once: true }));
    history.forward();
    return isDone.then(() => location.pathname);
  });
  assert.equal(address, '/');
  await page.evaluate(() => history.back());
  const question = page.getByRole('dialog', { name: 'Logout' });
  await question.waitFor();
  await page.evaluate(() => history.back());
  await question.waitFor({ state: 'detached' });
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
});

journey('A page has an address, and who loads it anew finds it again after the sign-in', async () => {
  const page = await signedIn('carl');
  await page.getByRole('link', { name: 'Claims' }).first().click();
  await page.getByRole('heading', { name: 'Claims' }).first().waitFor();
  await page.waitForURL('**/page/claims');
  await page.reload();
  await signIn(page, 'carl');
  await page.getByRole('heading', { name: 'Claims' }).first().waitFor();
});

journey('Whoever goes back to a page that a member has left finds nobody signed in', async () => {
  const page = await signedIn('ada');
  await page.goto('about:blank');
  await page.evaluate(() => history.back());
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
});

journey('A page in a frame can’t reach the app', async () => {
  const page = await openApp();
  await page.getByText('Help and resources').click();
  await page.getByText('Privacy').last().click();
  const frame = await (await page.waitForSelector('iframe')).contentFrame();
  await frame?.waitForSelector('h1');
  const reached = await frame?.evaluate(() => {
    try {
      return parent.document.title;
    } catch {
      return 'nothing';
    }
  });
  assert.equal(reached, 'nothing');
});

journey('A page in a document’s place stays outside', async () => {
  const page = await openApp({ path: '/open/documentsAndForms' });
  const body = '<script>document.title = sessionStorage.length</script>';
  const headers = { 'Access-Control-Allow-Origin': '*' };
  await page.route(/privacy-form\.pdf/, route => route.fulfill({ contentType: 'text/html', headers, body }));
  await signIn(page, 'ada');
  await page.getByRole('tab', { name: 'Forms' }).click();
  await page.getByText('Let somebody see your health information').click();
  await page.getByRole('button', { name: 'Open in your browser' }).nth(1).waitFor();
  assert.equal(await page.locator('iframe').count(), 0);
});

journey('A browser keeps nothing that was answered to a member', async () => {
  const page = await openApp();
  const asked: string[] = [];
  page.on('request', request => {
    if (request.method() === 'GET' && request.headers().authorization) asked.push(request.url());
  });
  await signIn(page, 'ada');
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  await settled(page);
  await page.context().setOffline(true);
  const kept = await page.evaluate(async addresses => {
    const found = await Promise.allSettled(
      addresses.map(address => fetch(address, { cache: 'force-cache' })),
    );
    return addresses.filter((_, place) => found[place]?.status === 'fulfilled');
  }, asked);
  assert.ok(asked.length);
  assert.deepEqual(kept, []);
});

journey('A page whose code got stuck blames the line, and opens once that is good again', async () => {
  const page = await signedIn('ada');
  await takeClock(page);
  await page.route('**/*.js', () => {});
  await page.getByRole('link', { name: 'Benefits' }).first().click();
  await page.getByRole('status').first().waitFor();
  await page.clock.fastForward(30_000);
  await page.getByText(/Check your connection/).waitFor();
  await page.unroute('**/*.js');
  await page.getByText('Your plan year').waitFor();
});

journey('The plan’s web pages inside the app know who is signed in', async () => {
  const page = await openApp();
  const home = page.url();
  for (const [member, name] of [
    ['ada', 'Ada Sample'],
    ['carl', 'Carl Sample'],
  ] as const) {
    await signIn(page, member);
    await page.getByRole('heading', { name: /^Hello, / }).waitFor();
    await openRoute(page, { name: 'WebViewPage', params: { responseURL: '/pages/my-plan' } });
    await page.frameLocator('iframe').getByText(`You are signed in as ${name}`).waitFor();
    await page.goto(home);
  }
});

journey('A page that talks by itself keeps no session open, one that is in use does', async () => {
  const page = await openApp();
  await takeClock(page);
  await signIn(page, 'ada');
  await page.getByText('My care').click();
  await page.getByText('Your medicines and your plan').click();
  await page.getByText('Get help with my medicines').click();
  const frame = await (await page.waitForSelector('iframe')).contentFrame();
  const say = async (word: string) => {
    await frame?.evaluate(said => parent.postMessage(said, '*'), word);
    await page.clock.fastForward(8 * 60_000);
  };
  await say('in use');
  await say('in use');
  assert.equal(await page.getByText('Session Expired').count(), 0);
  await say('I am an advertisement');
  await page.getByRole('dialog', { name: 'Session Expired' }).waitFor();
});
