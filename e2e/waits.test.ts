import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { fillProviderPage, openApp, sendProviderPage, settled } from './app';
import { journey } from './journey';
import { openRoute } from './openRoute';
import { slowLine } from './waits';

type Line = Awaited<ReturnType<typeof slowLine>>;

async function waitAtMost(most: number, line: Line, sight: Locator) {
  const before = line.askedFor.length;
  const waits = await line.until(sight);
  const reasons = line.askedFor.slice(before).join('\n');
  assert.ok(waits <= most, `${sight} takes ${waits} waits, not ${most}:\n${reasons}`);
}

journey(
  'On a slow line Ada waits for three answers until she is at home, for none at a counter, for two on a new page',
  async () => {
    const page = await openApp();
    // Until somebody signs in, the code of the next pages has time to load.
    await settled(page, 20);
    await fillProviderPage(page, 'ada');
    const atFirst = await slowLine(page);
    await sendProviderPage(page);
    await waitAtMost(3, atFirst, page.getByRole('heading', { name: 'Hello, Ada' }));
    await page.getByRole('link', { name: 'ID card' }).click();
    await waitAtMost(0, atFirst, page.getByText(/^Member ID/));
    assert.doesNotMatch(atFirst.askedFor.join(), /content\.json/, 'The texts have come with the first page');
    await atFirst.end();

    await settled(page);
    const later = await slowLine(page);
    await openRoute(page, { name: 'claims' });
    await waitAtMost(2, later, page.getByText(/of \d+ claims/));
    await openRoute(page, { name: 'billPay' });
    await waitAtMost(2, later, page.getByRole('button', { name: /^Pay now/ }));
  },
);
