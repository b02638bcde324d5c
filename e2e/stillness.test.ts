import assert from 'node:assert/strict';
import { suite } from 'node:test';
import type { Page } from 'playwright-core';
import { askSandbox, openApp, settled, signedIn, signIn } from './app';
import { journey } from './journey';

/** How much of the window may move while answers arrive, as a layout shift score. */
const STILL = 0.02;

interface Shift extends PerformanceEntry {
  value: number;
  sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[];
}

const answerLate = () => askSandbox('misbehave', { operation: '*', slow: 1200 });

/** Watches the page for five seconds. */
async function staysStill(page: Page, name: string) {
  const seen = await page.evaluate(
    () =>
      new Promise<{ value: number; moved: string[] }[]>(done => {
        const shifts: { value: number; moved: string[] }[] = [];
        new PerformanceObserver(list => {
          for (const { value, sources } of list.getEntries() as Shift[])
            shifts.push({
              value,
              moved: sources.map(
                ({ node, previousRect, currentRect }) =>
                  `${node?.textContent?.slice(0, 40)}: ${previousRect.y} to ${currentRect.y}`,
              ),
            });
        }).observe({ type: 'layout-shift' });
        setTimeout(() => done(shifts), 5000);
      }),
  );
  const sum = seen.reduce((all, { value }) => all + value, 0);
  assert.ok(sum < STILL, `${name} ${JSON.stringify(seen, null, 2)}`);
}

/** The presses that lead from the home to a page. */
const WAYS: Readonly<Record<string, readonly ['link' | 'tab', string | RegExp][]>> = {
  'the card': [['link', 'ID card']],
  'the claims': [['link', 'Claims']],
  'the benefits': [['link', 'Benefits']],
  'the spending': [['link', 'Plan spending']],
  'the way to care': [['tab', 'Find care']],
  'the care team': [
    ['link', 'My care'],
    ['link', /^Care team/],
  ],
  'the health center': [
    ['link', 'My care'],
    ['tab', 'Your health'],
    ['link', /^Health center/],
  ],
  'the rewards': [
    ['link', 'My care'],
    ['tab', 'Your health'],
    ['link', /^Rewards/],
  ],
  'the nurses’ calls': [
    ['link', 'My care'],
    ['tab', 'Your health'],
    ['link', /^Schedule a nurse call/],
  ],
};

suite('While answers are late', { concurrency: true }, () => {
  journey('Nothing on the home moves under the finger', async () => {
    const page = await openApp();
    await page.getByRole('button', { name: 'Sign in' }).waitFor();
    await settled(page);
    await answerLate();
    await signIn(page, 'ada');
    await page.getByText('Opening your plan').waitFor();
    await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
    await staysStill(page, 'The home');
  });

  for (const [name, presses] of Object.entries(WAYS))
    journey(`Nothing on ${name} moves`, async () => {
      const page = await signedIn('ada');
      await settled(page);
      await answerLate();
      for (const [role, text] of presses) await page.getByRole(role, { name: text, exact: true }).click();
      await staysStill(page, name);
    });
});
