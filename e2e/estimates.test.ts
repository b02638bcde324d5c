import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

async function choose(page: Page, field: RegExp, entry: string) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('radio', { name: entry }).click();
}

/** Opens the choice for a part, and selects the first provider. */
async function chooseProvider(page: Page, part: string | RegExp) {
  await press(page, part);
  const provider = page.getByRole('button', { name: /^Select this provider/ }).first();
  await provider.waitFor();
  await settled(page);
  await provider.click();
  await page.getByText('Choose who does each part').waitFor();
}

/** Selects the first provider for every part that has none. */
async function chooseOpenParts(page: Page) {
  const open = page.getByRole('button', { name: /^Add a provider, / });
  await open.first().waitFor();
  for (let left = await open.count(); left > 0; left--) {
    const part = await open.first().getAttribute('aria-label');
    await chooseProvider(page, part ?? '');
  }
}

const amountIn = (text: string | null) => Number(text?.replace(/[^\d.]/g, ''));

journey('From what care costs to two estimates side by side', async () => {
  const page = await signedIn('ada');
  await page.getByRole('tab', { name: 'Find care' }).click();
  await page.getByRole('link', { name: 'What care costs' }).click();
  await page.getByText('Near your home').waitFor();
  await press(page, 'Continue');
  await press(page, /^Get started: Surgery/);
  await page.getByRole('link', { name: 'Surgery' }).click();
  await choose(page, /^Area/, 'Knee');
  await press(page, 'Continue');
  await choose(page, /^Type of care/, 'Knee arthroscopy');
  await press(page, 'Continue');

  await page
    .getByRole('button', { name: /^Add a provider, / })
    .first()
    .waitFor();
  await checkAccessibility(page);
  await chooseOpenParts(page);
  await press(page, 'View estimate');
  await page.getByText('Estimated cost:').waitFor();
  await settled(page);
  await checkAccessibility(page);
  await press(page, 'Back');

  await press(page, 'Copy');
  await page.getByText(/^Estimate B is a copy/).waitFor();
  await press(page, /^Change, First visit/);
  await page.getByRole('dialog').getByRole('button', { name: 'Change' }).click();
  await page
    .getByRole('button', { name: /^Select this provider/ })
    .nth(3)
    .click();
  // The other doctor operates at another place.
  await chooseOpenParts(page);
  await press(page, 'Compare 2 estimates');
  await page.getByRole('heading', { name: 'Who does what' }).waitFor();
  await settled(page);
  await checkAccessibility(page);
  const totals = await page.getByText(/^\$[\d,]+\.\d\d$/).allTextContents();
  assert.ok(totals.length >= 2 && totals.every(total => amountIn(total) >= 0));

  // All rows move together.
  const second = page.getByRole('button', { name: 'Estimate B', exact: true });
  await second.scrollIntoViewIfNeeded();
  await second.click();
  await page.getByText(/^Estimate\sB\s·/).waitFor();
});
