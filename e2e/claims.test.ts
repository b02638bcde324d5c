import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

/** One white pixel. */
const PHOTO = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8/5+hHgAHggJ/PchI7wAAAABJRU5ErkJggg==',
  'base64',
);

/** How many parts of the page would be cut off on paper, which doesn't scroll. */
async function cutOnPaper(page: Page) {
  await page.emulateMedia({ media: 'print' });
  const count = await page.evaluate(() => {
    dispatchEvent(new Event('beforeprint'));
    const cut = [...document.querySelectorAll('[role=main] *')].filter(
      part => part.scrollHeight > part.clientHeight && getComputedStyle(part).overflowY === 'auto',
    );
    dispatchEvent(new Event('afterprint'));
    return cut.length;
  });
  await page.emulateMedia({ media: null });
  return count;
}

journey('Ada finds the claim that was denied, learns why, and comes back to where she was', async () => {
  const page = await signedIn('ada');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await page.getByRole('link', { name: 'Claims' }).first().click();
  await page.getByText('1 to 10 of 51 claims').waitFor();
  await settled(page);
  await checkAccessibility(page);
  assert.equal(await cutOnPaper(page), 0);

  await press('Filter and sort');
  await page.getByRole('dialog', { name: 'Filter and sort' }).waitFor();
  await checkAccessibility(page);
  await page.getByRole('checkbox', { name: 'Ada Sample' }).click();
  await press('Apply');
  await page.getByText('1 to 10 of 29 claims').waitFor();
  await press('Page 2 of 3');
  await page.getByText('11 to 20 of 29 claims').waitFor();

  const claim = page.getByRole('link', { name: /Linden Pharmacy.*Denied/ });
  await claim.scrollIntoViewIfNeeded();
  // Nobody scrolls and presses within a tenth of a second.
  await settled(page);
  const before = await claim.boundingBox();
  await claim.click();
  await page.getByText('Why it was denied').waitFor();
  await settled(page);
  await checkAccessibility(page);

  await press('Back');
  await page.getByText('11 to 20 of 29 claims').waitFor();
  await settled(page);
  assert.deepEqual(await claim.boundingBox(), before);

  await page
    .getByRole('link', { name: /Processed/ })
    .first()
    .click();
  await page.getByRole('dialog', { name: 'App Feedback' }).waitFor();
});

journey('Emil appeals a denied claim with a photo, and finds the appeal on the claim', async () => {
  const page = await signedIn('emil');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const claim = page.getByRole('link', { name: /Calvera Imaging Center.*Denied/ });
  await page.getByRole('link', { name: 'Claims' }).first().click();
  await claim.click();
  await press('Appeal this claim');
  await page.getByLabel('Why should we look at it again?').fill('My doctor called you before the scan.');

  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('link', { name: 'Choose a photo' }).click();
  await (await choosing).setFiles({ name: 'letter.png', mimeType: 'image/png', buffer: PHOTO });
  await page.getByText('letter.png').waitFor();
  await settled(page);
  await checkAccessibility(page);

  await press('Send the appeal');
  await page.getByText(/^We have your appeal/).waitFor();
  await press('OK');
  await claim.click();
  await page.getByText('You have appealed this decision.').waitFor();
});
