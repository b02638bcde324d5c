import assert from 'node:assert/strict';
import AxeBuilder from '@axe-core/playwright';
import type { Page } from 'playwright-core';

/** Long lists reuse their rows and position each one, so rows may be read in another order than drawn. */
const findShuffled = (page: Page) =>
  page.locator('[role=list]').evaluateAll(lists =>
    lists
      .map(list => [...list.children].filter(row => getComputedStyle(row).position === 'absolute'))
      .map(rows => rows.map(row => row.getBoundingClientRect().top))
      .filter(tops => tops.some((top, place) => top < (tops[place - 1] ?? top))),
  );

/** Fails if the screen is unusable for somebody. Every screen that a journey visits is checked. */
export async function checkAccessibility(page: Page) {
  // Runs in the page itself. Opening another page for the results would take twice as long as the check.
  const check = new AxeBuilder({ page }).setLegacyMode().options({ resultTypes: ['violations'] });
  const { violations } = await check.analyze();
  const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  const findings = serious.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  assert.deepEqual(findings, []);
  assert.deepEqual(await findShuffled(page), [], 'Rows of a long list are read in another order');
  const titles = await page.getByRole('heading', { level: 1 }).allTextContents();
  assert.ok(titles.length < 2, `A page has one title, not these: ${titles}`);
}
