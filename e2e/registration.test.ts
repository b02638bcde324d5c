import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { openApp, sendProviderPage } from './app';
import { journey } from './journey';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const write = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text);

/** Waits for a step, and checks its accessibility. */
async function arriveAt(page: Page, title: string) {
  await page.getByRole('heading', { name: title }).waitFor();
  await checkAccessibility(page);
}

journey('Otto creates an account with a code by letter, goes back on the way, and signs in', async () => {
  const page = await openApp();
  await page.getByText('Create an account').click();
  await arriveAt(page, 'Who is the account for?');
  await page.getByText('For me, a member').click();
  await arriveAt(page, 'Who are you?');
  await write(page, 'Member ID', 'kx1011');
  await write(page, 'First name', 'Otto');
  await write(page, 'Last name', 'Sample');
  await write(page, 'Date of birth', '7/21/58');
  await write(page, 'ZIP code', '90012');
  await press(page, 'Next');
  await arriveAt(page, 'A code by letter');
  await page.goBack();
  await arriveAt(page, 'Who are you?');
  await press(page, 'Next');
  await press(page, 'Send me a letter');
  await page.getByText('Success!').waitFor();
  await press(page, 'I have a code');
  await arriveAt(page, 'Enter your code');
  await write(page, '6-digit code', '123456');

  await arriveAt(page, 'Choose what you’ll sign in with');
  await write(page, 'User ID', 'otto.sample');
  // So that password managers can suggest and store a password.
  const passwords = page.locator('[type=password][autocomplete=new-password]');
  assert.equal(await passwords.count(), 2);
  for (const password of await passwords.all()) await password.fill('Sunflower7');
  // In a low window, the button is further down. The next step still begins at its top.
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  await page.setViewportSize({ width, height: height / 2 });
  await press(page, 'Next');
  await arriveAt(page, 'For the day you forget your password');
  const heading = page.getByRole('heading', { name: 'For the day you forget your password' });
  assert.ok(((await heading.boundingBox())?.y ?? -1) >= 0);
  await page.setViewportSize({ width, height });
  const answers = page.getByRole('textbox', { name: 'Your answer' });
  // The second answer is wrong. Its error must not get in the way of pressing the next question.
  for (const [index, answer] of ['Momo', 'momo', 'Baker'].entries()) {
    await page.getByRole('combobox').nth(index).click();
    await page.getByRole('radio').nth(index).click();
    await answers.nth(index).fill(answer);
  }
  await answers.nth(1).fill('Linden');
  await press(page, 'Create account');
  await arriveAt(page, 'Your account is ready');

  await press(page, 'Go to sign-in');
  await page.getByText('otto.sample').waitFor();
  await press(page, 'Sign in');
  await page.getByLabel('Password').fill('Sunflower7');
  await sendProviderPage(page);
  await page.getByRole('heading', { name: 'Hello, Otto' }).waitFor();
});
