import assert from 'node:assert/strict';
import { openApp, settled, signIn } from './app';
import { journey } from './journey';

/** How much of the window may move while answers arrive, as browsers measure it. */
const STILL = 0.02;

interface Shift extends PerformanceEntry {
  value: number;
  sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[];
}

async function arriveLate(member: string) {
  const page = await openApp();
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  await settled(page);
  const misbehave = (order: object) =>
    fetch(new URL('/sandbox/misbehave', page.url()), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(order),
    });
  await misbehave({ operation: '*', slow: 1200 });
  await signIn(page, member);
  await page.getByText('Opening your plan').waitFor();
  await page.getByRole('heading', { name: /^Hello, / }).waitFor();
  const shifts = page.evaluate(
    () =>
      new Promise<{ value: number; moved: string[] }[]>(done => {
        const seen: { value: number; moved: string[] }[] = [];
        new PerformanceObserver(list => {
          for (const { value, sources } of list.getEntries() as Shift[])
            seen.push({
              value,
              moved: sources.map(
                ({ node, previousRect, currentRect }) =>
                  `${node?.textContent?.slice(0, 40)}: ${previousRect.y} to ${currentRect.y}`,
              ),
            });
        }).observe({ type: 'layout-shift' });
        setTimeout(() => done(seen), 5000);
      }),
  );
  const seen = await shifts;
  await misbehave({ operation: '*' });
  const sum = seen.reduce((all, { value }) => all + value, 0);
  assert.ok(sum < STILL, JSON.stringify(seen, null, 2));
}

// A premium that is collected, one that is paid, and one that is overdue.
for (const member of ['ada', 'carl', 'emil'])
  journey(`Nothing on ${member}’s home moves under the finger while answers are late`, () =>
    arriveLate(member),
  );
