import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openApp, settled, signedIn, signIn } from './app';
import { journey } from './journey';

/** How much of the window may move while answers arrive, as browsers measure it. */
const STILL = 0.02;

interface Shift extends PerformanceEntry {
  value: number;
  sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[];
}

const answerLate = (page: Page) =>
  fetch(new URL('/sandbox/misbehave', page.url()), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ operation: '*', slow: 1200 }),
  });

/** Looks at the page for so many milliseconds. */
async function staysStill(page: Page, name: string, milliseconds = 5000) {
  const seen = await page.evaluate(
    time =>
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
        setTimeout(() => done(shifts), time);
      }),
    milliseconds,
  );
  const sum = seen.reduce((all, { value }) => all + value, 0);
  assert.ok(sum < STILL, `${name} ${JSON.stringify(seen, null, 2)}`);
}

journey('Nothing on the home moves under the finger while answers are late', async () => {
  const page = await openApp();
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  await settled(page);
  await answerLate(page);
  await signIn(page, 'ada');
  await page.getByText('Opening your plan').waitFor();
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  await staysStill(page, 'The home');
});

journey('Nothing on the card, claims, benefits and spending moves while answers are late', async () => {
  const page = await signedIn('ada');
  await settled(page);
  await answerLate(page);
  for (const name of ['ID card', 'Claims', 'Benefits', 'Plan spending']) {
    await page.getByRole('link', { name, exact: true }).click();
    await staysStill(page, name);
    await page.getByRole('button', { name: 'Back', exact: true }).click();
  }
});

journey('Nothing on the way to care moves while answers are late', async () => {
  const page = await signedIn('ada');
  await settled(page);
  await answerLate(page);
  await page.getByRole('tab', { name: 'Find care' }).click();
  await staysStill(page, 'Find care');
});

journey('Nothing on the care team moves while answers are late', async () => {
  const page = await signedIn('ada');
  await settled(page);
  await answerLate(page);
  await page.getByRole('link', { name: 'My care' }).click();
  await page.getByRole('link', { name: /^Care team/ }).click();
  await staysStill(page, 'The care team');
});
