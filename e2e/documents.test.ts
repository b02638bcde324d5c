import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { writePdf } from '../sandbox/writePdf';
import { checkAccessibility } from './accessibility';
import { openApp, settled, signIn } from './app';
import { journey } from './journey';

const openDocuments = () => openApp({ path: '/open/documentsAndForms' });

journey(
  'Ada reads a letter, and finds her list as she left it: searched, filtered, grown, at the same place',
  async () => {
    const page = await openDocuments();
    await signIn(page, 'ada');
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

journey('A contract fits half a screen, grows with the page, and is read and left by keyboard', async () => {
  const page = await openApp({ path: '/open/documentsAndForms', size: 'window' });
  await signIn(page, 'ada');
  await page.getByRole('searchbox', { name: 'Search' }).fill('evidence');
  await page.keyboard.press('Enter');
  const measurePage = () => page.evaluate(() => document.documentElement.scrollHeight);
  const height = await measurePage();
  await page.getByRole('link', { name: /^Evidence of coverage/ }).click();
  const contract = page.getByRole('document', { name: 'Evidence of coverage' });
  const title = contract.getByText('Evidence of coverage').first();
  await title.waitFor();
  await settled(page);
  assert.equal(await measurePage(), height);
  assert.ok(await contract.evaluate(({ scrollWidth, clientWidth }) => scrollWidth === clientWidth));

  // The words lie on their picture, and screen readers know which are a heading.
  const usual = await title.boundingBox();
  assert.ok(usual && usual.x > 50);
  const devTools = await page.context().newCDPSession(page);
  const { nodeId } = (await devTools.send('DOM.getDocument')).root;
  const heading = { nodeId, role: 'heading', accessibleName: 'Evidence of coverage' };
  assert.ok((await devTools.send('Accessibility.queryAXTree', heading)).nodes.length);

  // Browsers enlarge a page by giving it fewer pixels.
  await page.setViewportSize({ width: 342, height: 350 });
  await settled(page);
  const enlarged = await title.boundingBox();
  assert.ok(enlarged && enlarged.height * 2 > usual.height * 1.5);

  await contract.focus();
  await page.keyboard.press('End');
  await page.getByText('Page 12 of 12').waitFor();
  await settled(page);
  await page.keyboard.press('Tab');
  assert.match(String(await page.locator(':focus').getAttribute('href')), /your-rights$/);
});

const GREEN = 'rgb(0, 204, 0)';

/** A small area in the middle of the screen. */
const middleOf = (page: Page) => page.screenshot({ clip: { x: 180, y: 300, width: 4, height: 4 } });

const longPage = () => {
  const content = `0 0.8 0 rg 0 0 612 792 re f\n%${'x'.repeat(5_000_000)}`;
  return writePdf([{ width: 612, height: 792, content }], { title: 'Scan', language: 'en' });
};

/** 16 x 16 green points in JPEG 2000, as scanners write it. */
const SCAN =
  '0000000c6a5020200d0a870a00000014667479706a703220000000006a7032200000002d6a703268000000166968647200000010000000100003070700000000000f636f6c7201000000000010000000dc6a703263ff4fff51002f000000000010000000100000000000000000000000100000001000000000000000000003070101070101070101ff52000c00000001010004040001ff5c00044040ff640025000143726561746564206279204f70656e4a5045472076657273696f6e20322e352e30ff90000a0000000000640001ff93c3e72e115054afdf47b2b70000000061212fdac4400000c2425fdf80d8115054afdf4825ff4000000000c2425ff0cb60000000061212ff7fdf80d8115054afdf4825ff4000000000c2425ff0cb60000000061212ff7fffd9';

/** The fewest objects with which a PDF shows a picture. */
const scannedPage = () =>
  Buffer.from(`%PDF-1.5
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Kids [3 0 R] /Count 1 >> endobj
3 0 obj << /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /XObject << /Scan 4 0 R >> >> /Contents 5 0 R >> endobj
4 0 obj << /Type /XObject /Subtype /Image /Width 16 /Height 16 /BitsPerComponent 8 /ColorSpace /DeviceRGB /Filter [/ASCIIHexDecode /JPXDecode] /Length ${SCAN.length + 1} >> stream
${SCAN}>
endstream endobj
5 0 obj << /Length 27 >> stream
612 0 0 792 0 0 cm /Scan Do
endstream endobj
trailer << /Root 1 0 R >>`);

for (const [kind, draw] of Object.entries({ 'of five megabytes': longPage, 'from a scanner': scannedPage }))
  journey(`A document ${kind} shows its first page`, async () => {
    const page = await openDocuments();
    const pdfData = draw().toString('base64');
    await page.route(/documentsAndFormsDetail/, route => route.fulfill({ json: { data: { pdfData } } }));
    // Afterwards, the browser is still changing pages, and may not route requests of the new one.
    await signIn(page, 'ada');
    await page
      .getByRole('link', { name: /Explanation of benefits/ })
      .first()
      .click();

    const green = await page.context().newPage();
    await green.setContent(`<body style="background: ${GREEN}">`);
    const expected = await middleOf(green);
    await green.close();
    const isShown = async () => expected.equals(await middleOf(page));
    for (let tries = 0; tries < 50 && !(await isShown()); tries++) await page.waitForTimeout(200);
    assert.ok(await isShown());
  });
