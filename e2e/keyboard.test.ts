import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { settled, signedIn } from './app';
import { journey } from './journey';

const focused = (page: Page) =>
  page.evaluate(() => document.activeElement?.ariaLabel ?? document.activeElement?.textContent ?? '');

/** Presses Tab until what the name says has the focus, as somebody without a mouse does. */
async function tabTo(page: Page, name: RegExp) {
  for (let presses = 0; presses < 60; presses++) {
    await page.keyboard.press('Tab');
    if (name.test(await focused(page))) return;
  }
  assert.fail(`Tab never reaches ${name}`);
}

journey('Ada opens a claim and comes back with the keyboard alone', async () => {
  const page = await signedIn('ada');
  await settled(page);
  await tabTo(page, /^Claims$/);
  await page.keyboard.press('Enter');
  await page.getByText('1 to 10 of 51 claims').waitFor();
  await settled(page);
  assert.equal(await focused(page), 'Claims');
  assert.match(await page.title(), /^Claims · /);

  await tabTo(page, /^Filter and sort$/);
  await page.keyboard.press('Enter');
  // A window hears Escape once it has opened.
  await settled(page);
  const sort = page.getByRole('radio');
  await sort.first().focus();
  await page.keyboard.press('ArrowDown');
  assert.equal(await sort.nth(1).getAttribute('aria-checked'), 'true');
  await page.keyboard.press('Escape');

  await tabTo(page, /Calvera Imaging Center/);
  await page.keyboard.press('Enter');
  await page.getByText('Why it was denied').waitFor();
  await settled(page);
  assert.equal(await focused(page), 'Calvera Imaging Center');
  assert.match(await page.title(), /^Calvera Imaging Center · /);
  await page.keyboard.press('Shift+Tab');
  assert.equal(await focused(page), 'Back');
  await page.keyboard.press('Enter');
  await page.getByText('1 to 10 of 51 claims').waitFor();
  await settled(page);
  assert.match(await focused(page), /Calvera Imaging Center/);

  // The button goes with the page that it turns.
  await page.getByRole('button', { name: 'Next page' }).focus();
  await page.keyboard.press('Enter');
  await page.getByText('11 to 20 of 51 claims').waitFor();
  assert.equal(await focused(page), 'Filter and sort');

  await page.getByRole('button', { name: 'Back' }).focus();
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  await settled(page);
  assert.equal(await focused(page), 'Claims');
});
