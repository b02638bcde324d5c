import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('Ada adds a living will, and gets the same file back, byte for byte', async () => {
  const page = await signedIn('ada');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const open = (name: string | RegExp) => page.getByRole('link', { name }).click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await open(/^Legal documents/);
  await page.getByText('Power of attorney.pdf').waitFor();
  await settled(page);
  await checkAccessibility(page);
  await press('Add a document');
  await page.getByRole('combobox', { name: /^What is it/ }).click();
  await page.getByRole('radio', { name: 'Living will' }).click();

  // Not valid text in any encoding, so treating it as text would damage it.
  const buffer = Buffer.from(Array.from({ length: 512 }, (_, index) => index % 256));
  const choosing = page.waitForEvent('filechooser');
  await open('Choose a file');
  await (await choosing).setFiles({ name: 'Wishes.2026.xlsx', mimeType: 'application/vnd.ms-excel', buffer });
  await settled(page);
  await checkAccessibility(page);
  await press('Attach');
  await page.getByText('We have your document. Wishes.2026.xlsx').waitFor();

  const saving = page.waitForEvent('download');
  await press('Save Wishes.2026.xlsx');
  const saved = await saving;
  assert.equal(saved.suggestedFilename(), 'Wishes.2026.xlsx');
  assert.deepEqual(await readFile(await saved.path()), buffer);

  await press('Open: Power of attorney.pdf');
  await settled(page);
  await press('Delete');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('Wishes.2026.xlsx', { exact: true }).waitFor();
  assert.equal(await page.getByText('Power of attorney.pdf').count(), 0);
});
