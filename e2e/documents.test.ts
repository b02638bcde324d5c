import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { writePdf } from '../sandbox/writePdf';
import { checkAccessibility } from './accessibility';
import { openApp, settled, signIn } from './app';
import { journey } from './journey';

async function openDocuments() {
  const page = await openApp({ path: '/open/documentsAndForms' });
  await signIn(page, 'ada');
  return page;
}

journey(
  'Ada reads a letter, and finds her list as she left it: searched, filtered, grown, at the same place',
  async () => {
    const page = await openDocuments();
    const press = (name: string) => page.getByRole('button', { name }).click();
    await page.getByRole('searchbox', { name: 'Search' }).fill('you pay');
    await press('Filter');
    await page.getByRole('radio', { name: 'Explanation of benefits' }).click();
    await press('Apply');
    await press('View more');
    const letter = page.getByRole('link', { name: /Explanation of benefits/ }).nth(15);
    await letter.scrollIntoViewIfNeeded();
    await settled(page);
    await checkAccessibility(page);
    const [before, name] = [await letter.boundingBox(), await letter.textContent()];
    await letter.click();
    await page.getByText('Document details').waitFor();
    await settled(page);
    await press('Back');
    await letter.waitFor();
    await settled(page);
    assert.deepEqual([await letter.boundingBox(), await letter.textContent()], [before, name]);
    assert.equal(await page.getByRole('searchbox', { name: 'Search' }).inputValue(), 'you pay');
    await page.getByRole('button', { name: 'Remove Explanation of benefits' }).waitFor();
  },
);

const GREEN = { operators: '0 0.8 0 rg 0 0 612 792 re f', colour: 'rgb(0, 204, 0)' };

/** A small area in the middle of the screen. */
const middleOf = (page: Page) => page.screenshot({ clip: { x: 180, y: 300, width: 4, height: 4 } });

journey('A document of five megabytes shows its first page', async () => {
  const page = await openDocuments();
  const scan = `${GREEN.operators}\n%${'x'.repeat(5_000_000)}`;
  const pdfData = writePdf([{ width: 612, height: 792, content: scan }], {
    title: 'Scan',
    language: 'en',
  }).toString('base64');
  await page.route(/documentsAndFormsDetail/, route => route.fulfill({ json: { data: { pdfData } } }));
  await page
    .getByRole('link', { name: /Explanation of benefits/ })
    .first()
    .click();

  const green = await page.context().newPage();
  await green.setContent(`<body style="background: ${GREEN.colour}">`);
  const expected = await middleOf(green);
  await green.close();
  const isShown = async () => expected.equals(await middleOf(page));
  for (let tries = 0; tries < 50 && !(await isShown()); tries++) await page.waitForTimeout(200);
  assert.ok(await isShown());
});
