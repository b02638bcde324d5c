import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { openApp, settled, signIn } from './app';
import { journey } from './journey';

/** In milliseconds: when the app gives up on a video player that hasn't responded. */
const PATIENCE = 15_000;

journey('Ada finds whom to call, and watches the film that a letter told her of', async () => {
  const page = await openApp({ path: '/open/how-claims-work' });
  await signIn(page, 'ada');
  await page.getByRole('heading', { name: 'The video in words' }).waitFor();
  await page.frameLocator('iframe').locator('video').waitFor();
  await page.waitForTimeout(PATIENCE + 1000);
  assert.equal(await page.locator('iframe').count(), 1);
  await checkAccessibility(page);

  await page.getByRole('tab', { name: 'Support' }).click();
  await page.getByRole('link', { name: '1-800-555-0100' }).first().waitFor();
  await settled(page);
  await checkAccessibility(page);
});

journey('Kay sees until when to sign up for Medicare, and finds a film on her checklist', async () => {
  const page = await openApp({ path: '/open/turning-65', size: 'tablet' });
  await signIn(page, 'kay');
  await page.getByRole('heading', { name: /^Sign up by / }).waitFor();
  await page.getByText('Medicare in three steps').waitFor();
  await checkAccessibility(page);

  // On a tablet on its side, the menu is next to the page.
  await page.setViewportSize({ width: 1180, height: 820 });
  await page.getByRole('button', { name: 'See my checklist' }).click();
  await page.getByRole('button', { name: 'Watch how to choose a plan' }).click();
  await page.getByRole('button', { name: 'Watch the videos' }).click();
  const menu = page.getByRole('navigation', { name: 'Go to' }).filter({ visible: true });
  await menu.getByRole('link', { name: 'Videos' }).waitFor();
  await settled(page);
  await checkAccessibility(page);

  await page.getByRole('button', { name: 'Medicare in brief' }).click();
  await page.getByRole('button', { name: 'Play' }).waitFor();
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('heading', { name: 'Videos' }).waitFor();
});
