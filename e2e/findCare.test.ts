import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('From a worry to a doctor nearby, on the list and on the map', async () => {
  const page = await signedIn('ada');
  await page.getByRole('tab', { name: 'Find care' }).click();
  await page.getByPlaceholder('Doctor, place or symptom').fill('knee pain');
  await page.getByText('Knee pain').last().click();
  await page.getByText(/: Orthopedics$/).click();
  const first = page.getByRole('button', { name: /^1\. / });
  await first.waitFor();
  await settled(page);
  await checkAccessibility(page);
  const name = await first.textContent();

  await page.getByRole('button', { name: 'Map' }).click();
  await page.getByRole('button', { name: 'Next' }).waitFor();
  await settled(page);
  assert.equal(await first.textContent(), name);
  const compare = page.getByRole('button', { name: /^Compare, / }).first();
  await compare.press('Enter');
  await page.getByText('Pick another one to compare').waitFor();
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Back' }).click();

  await page.getByRole('button', { name: 'Filter and sort' }).click();
  await page.getByRole('combobox', { name: /^Distance/ }).click();
  await page.getByRole('radio', { name: 'Within 5 miles' }).click();
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.getByRole('button', { name: 'Remove Within 5 miles' }).waitFor();

  await compare.press('Enter');
  // On the picked doctor, it leads keyboards past the rest of the list, to the one in the bar.
  await page.getByRole('button', { name: 'Compare 2' }).first().press('Enter');
  await page.keyboard.press('Enter');
  await settled(page);
  await checkAccessibility(page);
  // The column headings stay visible.
  await page.getByText('Speaks', { exact: true }).scrollIntoViewIfNeeded();
  const heads = page.getByRole('button', { name: /^Dr\. / }).filter({ visible: true });
  for (const head of await heads.all()) assert.ok(((await head.boundingBox())?.y ?? -1) > 0);
  const names = await heads.allTextContents();
  for (const name of names) assert.equal(await page.getByRole('columnheader', { name }).count(), 1);
});
