import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { openApp, settled, signIn } from './app';
import { journey } from './journey';

/** After so many milliseconds the app gives a player up that hasn't spoken. */
const PATIENCE = 15_000;

journey('Ada finds whom to call, and watches the film that a letter told her of', async () => {
  const page = await openApp({ path: '/open/how-claims-work' });
  await signIn(page, 'ada');
  await page.getByRole('heading', { name: 'The film in words' }).waitFor();
  await page.frameLocator('iframe').locator('video').waitFor();
  await page.waitForTimeout(PATIENCE + 1000);
  assert.equal(await page.locator('iframe').count(), 1);
  await checkAccessibility(page);

  await page.getByRole('tab', { name: 'Support' }).click();
  await page.getByRole('link', { name: '1-800-555-0100' }).waitFor();
  await settled(page);
  await checkAccessibility(page);
});
