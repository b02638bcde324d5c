import assert from 'node:assert/strict';
import AxeBuilder from '@axe-core/playwright';
import type { Page } from 'playwright-core';

/** Fails when the screen keeps somebody out: each screen that a journey visits goes through this. */
export async function checkAccessibility(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  const findings = serious.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  assert.deepEqual(findings, []);
  const titles = await page.getByRole('heading', { level: 1 }).allTextContents();
  assert.ok(titles.length < 2, `A page has one title, not these: ${titles}`);
}
