import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('Ada shows her card at a counter, turns her phone, saves the cards of her family', async () => {
  const page = await signedIn('ada');
  const press = (name: string) => page.getByRole('button', { name }).click();
  await page.getByRole('link', { name: 'ID card' }).first().click();
  const number = page.getByText('KX1001', { exact: true }).last();
  await number.waitFor();
  await settled(page);
  await checkAccessibility(page);

  for (const [width, height] of [
    [320, 568],
    [568, 320],
    [375, 812],
  ] as const) {
    await page.setViewportSize({ width, height });
    await page.waitForTimeout(300);
    const place = await number.boundingBox();
    assert.ok(place && place.y + place.height < height, `The number is in view at ${width} x ${height}`);
    await page.getByRole('heading', { name: 'ID card', level: 1 }).waitFor();
  }

  await press('Show back');
  await page.getByText('Dr. Nadia Brandt').waitFor();
  await settled(page);
  await checkAccessibility(page);

  await page.getByRole('link', { name: /^Share or print as PDF/ }).click();
  const saving = page.waitForEvent('download');
  await press('Save');
  const file = await saving;
  assert.equal(file.suggestedFilename(), 'IdCard.pdf');
  assert.match(await readFile(await file.path(), 'latin1'), /^%PDF-.*Cleo Marguerite/s);
});

journey('Emil enlarges the picture of his card', async () => {
  const page = await signedIn('emil');
  await page.getByRole('tab', { name: 'Coverage' }).click();
  await page.getByRole('link', { name: 'ID card' }).last().click();
  await page.getByRole('button', { name: 'Front of the ID card of Emil Sample' }).dblclick();
  await page.getByRole('dialog', { name: 'Front of the ID card of Emil Sample' }).waitFor();
  await settled(page);
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await settled(page);
  await checkAccessibility(page);
});
