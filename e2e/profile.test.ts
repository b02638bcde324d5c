import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('Ada moves and has a new number: typed once, proven, and known wherever she goes next', async () => {
  const page = await signedIn('ada');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const open = (name: string | RegExp) => page.getByRole('link', { name }).click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await open(/^Personal information/);
  await open(/^Contact information/);
  await press('Change: Mobile');
  await page.keyboard.type('2025550199');
  await press('Send a code to it');
  await page.getByLabel('6-digit code').waitFor();
  // The cursor is already there, and returns after a wrong code.
  await page.keyboard.type('111111');
  await page.getByText('Still stuck?').waitFor();
  await checkAccessibility(page);
  await page.keyboard.type('123456');
  await page.getByText('(202) 555-0199 is confirmed. Thank you.').waitFor();

  await press('Change address');
  const fields = { 'Street address': '99999 harbor st', 'Apartment or unit': 'Apt 4', City: 'linden' };
  for (const [label, text] of Object.entries(fields)) await page.getByLabel(label).fill(text);
  await page.getByLabel('ZIP code').fill('90012');
  await press('Check address');
  // The answer comes where the button was, at the lower edge of the page.
  const answer = page.getByText('can’t find this house number');
  await answer.waitFor();
  await settled(page);
  const { y = 0, height = 0 } = (await answer.boundingBox()) ?? {};
  const tabBar = await page.getByRole('tablist').last().boundingBox();
  assert.ok(tabBar && y + height < tabBar.y);
  await page.getByLabel('Street address').fill('14 harbor st');
  await press('Check address');
  await page.getByRole('radio', { name: /14 Harbor Street Apt 4/ }).click();
  await press('Use this address');
  await page.getByRole('checkbox').click();
  await press('Save address');
  await page.getByText('Your new address is saved.').waitFor();
  await settled(page);
  await checkAccessibility(page);

  await page.getByRole('tab', { name: 'Home' }).click();
  await open('ID card');
  await page.getByText('Send me a new card by mail').click();
  await page.getByRole('dialog').getByText('14 Harbor Street Apt 4').waitFor();
});
