import assert from 'node:assert/strict';
import { openApp, signedIn } from './app';
import { journey } from './journey';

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
  await page.evaluate(() => history.back());
  const question = page.getByRole('dialog', { name: 'Logout' });
  await question.waitFor();
  await page.evaluate(() => history.back());
  await question.waitFor({ state: 'detached' });
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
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
