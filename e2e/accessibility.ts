import assert from 'node:assert/strict';
import AxeBuilder from '@axe-core/playwright';
import type { Page } from 'playwright-core';

/** Long lists use their rows again and place each by itself: what is drawn above another may be read after it. */
function countShuffled() {
  const lists = [...document.querySelectorAll('[role=list]')];
  const topsIn = (list: Element) =>
    [...list.children].flatMap(row =>
      getComputedStyle(row).position === 'absolute' ? row.getBoundingClientRect().top : [],
    );
  return lists.map(topsIn).filter(tops => tops.some((top, row) => row > 0 && top < (tops[row - 1] ?? top)))
    .length;
}

/** Fails when the screen keeps somebody out: each screen that a journey visits goes through this. */
export async function checkAccessibility(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  const findings = serious.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  assert.deepEqual(findings, []);
  assert.equal(await page.evaluate(countShuffled), 0, 'Rows of a long list are read in another order');
  const titles = await page.getByRole('heading', { level: 1 }).allTextContents();
  assert.ok(titles.length < 2, `A page has one title, not these: ${titles}`);
}
