import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('A doctor’s page, from the price to what patients say and a review of one’s own', async () => {
  const page = await signedIn('ada');
  await page.getByRole('tab', { name: 'Find care' }).click();
  await page.getByRole('button', { name: 'Dr. Nadia Brandt', exact: true }).click();
  for (const tab of ['Cost', 'Locations', 'Reviews']) {
    await page.getByRole('tab', { name: tab }).click();
    await settled(page);
    await checkAccessibility(page);
  }
  await page.getByRole('button', { name: 'Read the reviews' }).click();
  await settled(page);
  await checkAccessibility(page);

  await page.getByRole('button', { name: 'Rate this provider' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByLabel('Screen name *').fill('TideWatcher');
  for (const stars of await page.getByRole('radio', { name: '4 of 5 stars' }).all()) await stars.click();
  await page.getByRole('radio', { name: 'Yes' }).click();
  await page.getByRole('slider').press('ArrowRight');
  await checkAccessibility(page);
  for (let step = 0; step < 4; step++) {
    await page.getByRole('button', { name: 'Next' }).click();
    await settled(page);
  }
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText('Your review has been sent.').waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByText('TideWatcher').waitFor();
  assert.equal(await page.getByText('TideWatcher').count(), 1);
});
