import assert from 'node:assert/strict';
import { suite } from 'node:test';
import type { Page } from 'playwright-core';
import { askSandbox, openApp, settled, signedIn, signIn } from './app';
import { journey } from './journey';
import { openRoute } from './openRoute';

/** How much of the window may move while answers arrive, as a layout shift score. */
const STILL = 0.02;
const PRESSED = 'a, button, input, [role=button], [role=link], [role=tab]';

interface Shift extends PerformanceEntry {
  value: number;
  sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[];
}

async function answerLate() {
  await askSandbox('misbehave', { operation: '*', slow: 1200 });
  // What the member may do comes last.
  await askSandbox('misbehave', { operation: 'getFeatureInit', slow: 2400 });
}

/** Watches for five seconds what members see, and above all what they press. */
async function staysStill(page: Page, name: string) {
  const [seen, pressed] = await page.evaluate(
    buttons =>
      new Promise<[{ value: number; moved: string[] }[], string[]]>(done => {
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

        const places = new Map<string, DOMRect>();
        const moves: string[] = [];
        const timer = setInterval(() => {
          // Several may have the same words.
          const labels: string[] = [];
          for (const button of document.querySelectorAll(buttons)) {
            if (!button.checkVisibility({ opacityProperty: true })) continue;
            const words = button.ariaLabel || button.textContent || '';
            const label = `${words} ${labels.filter(other => other === words).length}`;
            labels.push(words);
            const place = button.getBoundingClientRect();
            const before = places.get(label);
            places.set(label, place);
            if (before && before.y < innerHeight && Math.hypot(place.x - before.x, place.y - before.y) > 2)
              moves.push(`${label}: ${before.x}, ${before.y} to ${place.x}, ${place.y}`);
          }
        }, 50);
        setTimeout(() => {
          clearInterval(timer);
          done([shifts, moves]);
        }, 5000);
      }),
    PRESSED,
  );
  const sum = seen.reduce((all, { value }) => all + value, 0);
  assert.deepEqual(pressed, [], name);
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
    ['tab', 'Health'],
    ['link', /^Health center/],
  ],
  'the rewards': [
    ['link', 'My care'],
    ['tab', 'Health'],
    ['link', /^Rewards/],
  ],
  'the nurses’ calls': [
    ['link', 'My care'],
    ['tab', 'Health'],
    ['link', /^Schedule a nurse call/],
  ],
};

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

/** High enough for what members scroll to most, such as their own doctor. */
const HIGH = { width: 375, height: 1400 };

/** Signs in on a slow line, and watches the pages on which most answers come together. */
async function watchPages(member: string, plan?: string) {
  const page = await openApp();
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  await settled(page);
  await answerLate();
  await signIn(page, member);
  if (plan) await press(page, `${plan} Member`);
  else await page.getByText('Opening your plan').waitFor();
  await page.getByRole('heading', { name: /^Hello, / }).waitFor();
  await staysStill(page, `The home of ${member}`);
  await settled(page);
  for (const [name, size] of [['billPay'], ['findCare', HIGH]] as const) {
    if (size) await page.setViewportSize(size);
    await openRoute(page, { name });
    await staysStill(page, `${name} of ${member}`);
  }
}

suite('While answers are late', { concurrency: 4 }, () => {
  for (const member of ['ada', 'carl', 'emil'])
    journey(`Nothing on the first pages of ${member} moves under the finger`, () => watchPages(member));

  journey('Nothing moves for Dina, who pays for two plans of somebody else', async () => {
    const page = await openApp();
    await signIn(page, 'dina');
    await press(page, 'Sample Group PPO Member');
    await page.getByRole('checkbox').click();
    await page.getByText('If we change these terms').hover();
    await page.mouse.wheel(0, 2000);
    await press(page, /^Agree/);
    await page.getByRole('heading', { name: 'Hello, Dina' }).waitFor();
    await watchPages('dina', 'Sample Group PPO');
  });

  for (const [name, presses] of Object.entries(WAYS))
    journey(`Nothing on ${name} moves`, async () => {
      const page = await signedIn('ada');
      await settled(page);
      if (name === 'the way to care') await page.setViewportSize(HIGH);
      await answerLate();
      for (const [role, text] of presses) await page.getByRole(role, { name: text, exact: true }).click();
      await staysStill(page, name);
    });
});

// Ada's autopay goes on, so a payment is planned although she owes nothing. Emil has nothing more to pay.
suite('After a payment', { concurrency: true }, () => {
  for (const [member, presses] of [
    ['ada', ['Pay now instead', 'Review payment', /^Pay \$/]],
    ['emil', ['Pay your premium', 'Choose how to pay', /^Pay \$/]],
  ] as const)
    journey(`Nothing on the first pages of ${member} moves`, async () => {
      const page = await openApp({ path: '/open/Payments' });
      await signIn(page, member);
      for (const name of presses) {
        // A press on a page that has only just opened could be the second of two.
        await settled(page);
        await press(page, name);
      }
      await page.getByRole('heading', { name: 'Your payment arrived' }).waitFor();
      await watchPages(member);
    });
});
