import { rmSync } from 'node:fs';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { Locator, Page } from 'playwright-core';
import { closeApp, fillProviderPage, openApp, sendProviderPage, settled, signedIn } from '../e2e/app';
import { buildAppWhenChanged } from '../scripts/prepare.mjs';
import { freePort } from '../scripts/server.mjs';
import { measureAssistant } from './assistant';
import { buildEmptyApp } from './buildEmptyApp';
import { measureFindCare } from './findCare';
import { longestFrame, scroll } from './frames';
import { measureMessages } from './messages';
import { tableOfWaits } from './waits';

const RUNS = 7;
const SLOWDOWN = 4;

type Figures = Record<string, number>;

/** Measures from the first request until `sight` shows that the app is there. */
async function start(sight: (page: Page) => Locator, address?: string) {
  const page = await openApp({ address, slowdown: SLOWDOWN });
  await sight(page).waitFor();
  const figures: Figures = await page.evaluate(() => {
    // The screen's own mark: asking the page repeatedly would slow it down. Before, it only shows a name.
    const drawnAt =
      performance.getEntriesByType('mark').find(({ name }) => name.startsWith('screen '))?.startTime ??
      Number.NaN;
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const code = files.filter(
      ({ name, initiatorType, responseEnd }) =>
        name.endsWith('.js') && initiatorType === 'script' && responseEnd < drawnAt,
    );
    return {
      'Start to the first screen (ms)': drawnAt,
      'Code loaded until then (KB)': code.reduce((sum, file) => sum + file.decodedBodySize, 0) / 1000,
    };
  });
  return { page, figures };
}

/** Measures from a press on the home's tab until everything that was on the home is back. */
async function measureReturn(page: Page) {
  const premium = page.getByText(/collect your premium/);
  await premium.waitFor();
  await settled(page);
  await page.getByRole('tab', { name: 'Support' }).click();
  await premium.waitFor({ state: 'hidden' });
  await settled(page);
  const pressedAt = performance.now();
  await page.getByRole('tab', { name: 'Home' }).click();
  await premium.waitFor();
  return performance.now() - pressedAt;
}

function loadedUpToHome(): Figures {
  const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  const code = files.filter(({ name }) => name.endsWith('.js'));
  return {
    'Code up to the home (KB)': code.reduce((sum, file) => sum + file.decodedBodySize, 0) / 1000,
    'Requests up to the home': files.length,
  };
}

async function measureApp() {
  const { page, figures } = await start(page => page.getByRole('button', { name: 'Sign in' }));
  await fillProviderPage(page, 'ada');
  const pressedAt = performance.now();
  await sendProviderPage(page);
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  figures['Sign-in to home (ms)'] = performance.now() - pressedAt;
  Object.assign(figures, await page.evaluate(loadedUpToHome));
  figures['Home again (ms)'] = await measureReturn(page);
  await page.context().close();
  return figures;
}

/** Carl has a thousand claims. */
async function measureClaims() {
  const page = await signedIn('carl', { slowdown: SLOWDOWN });
  await settled(page);
  const pressedAt = performance.now();
  await page.getByRole('link', { name: 'Claims' }).first().click();
  await page.getByText('1 to 10 of 1,000 claims').waitFor();
  const filledAt = performance.now();
  const frame = await longestFrame(page, () => scroll(page));
  const turnedAt = performance.now();
  await page.getByRole('button', { name: 'Next page' }).click();
  await page.getByText('11 to 20 of 1,000 claims').waitFor();
  const figures: Figures = {
    'Home to a full list (ms)': filledAt - pressedAt,
    'Longest frame of a scrolling list (ms)': frame,
    'Next of a hundred pages (ms)': performance.now() - turnedAt,
  };
  await page.context().close();
  return figures;
}

/** A plan covers about a thousand things. */
async function measureBenefits() {
  const page = await signedIn('ada', { slowdown: SLOWDOWN });
  await settled(page);
  const pressedAt = performance.now();
  await page.getByRole('link', { name: 'Benefits' }).first().click();
  await page.getByText('Primary care visit').waitFor();
  const openedAt = performance.now();
  await settled(page);
  await page.getByRole('combobox', { name: 'Category, Overview' }).click();
  const category = page.getByRole('radio', { name: 'Imaging' });
  await category.waitFor();
  const chosenAt = performance.now();
  await category.click();
  await page.getByText('X-ray of the knee').waitFor();
  const figures: Figures = {
    'Home to all benefits (ms)': openedAt - pressedAt,
    'Another category of benefits (ms)': performance.now() - chosenAt,
  };
  await settled(page);
  const field = page.getByLabel('Search, such as X-ray');
  await field.click();
  const typing = () => field.pressSequentially('x-ray knee', { delay: 50 });
  figures['Longest frame while a search is typed (ms)'] = await longestFrame(page, typing);
  await page.context().close();
  return figures;
}

async function measureEmptyApp(address: string) {
  const { page, figures } = await start(page => page.getByText('Nothing here'), address);
  await page.context().close();
  return figures;
}

function median(runs: Figures[], row: string) {
  const values = runs.map(run => run[row] ?? Number.NaN).sort((a, b) => a - b);
  return Math.round(values[Math.floor(values.length / 2)] ?? Number.NaN);
}

const HELP = `Measures start-up, sign-in and lists on a slow device, and how often a member waits for an answer on a slow line. It
takes about a quarter of an hour.

  npm run bench -- waits          only the waits
  npm run bench -- waits Home     only those of pages with this in their name`;

const [part, wanted] = process.argv.slice(2);
if (part && part !== 'waits') {
  console.log(HELP);
  process.exit();
}
buildAppWhenChanged();
console.log('Waits until there is something useful, and until the page is whole:');
console.table(await tableOfWaits(wanted));
if (part) {
  await closeApp();
  process.exit();
}
console.log('Building an empty app to compare with.');
const folder = buildEmptyApp();
const port = await freePort();
const server = serve({ fetch: new Hono().use(serveStatic({ root: `${folder}/dist` })).fetch, port });

console.log(`Measuring ${RUNS} times, with the processor slowed ${SLOWDOWN} times.`);
const app: Figures[] = [];
const empty: Figures[] = [];
for (let run = 0; run < RUNS; run++) {
  app.push({
    ...(await measureApp()),
    ...(await measureClaims()),
    ...(await measureMessages({ slowdown: SLOWDOWN })),
    ...(await measureAssistant({ slowdown: SLOWDOWN })),
    ...(await measureBenefits()),
    ...(await measureFindCare({ slowdown: SLOWDOWN })),
  });
  empty.push(await measureEmptyApp(`http://localhost:${port}`));
}

const rows = Object.keys(app[0] ?? {}).map(row => {
  const [ours, theirs] = [median(app, row), median(empty, row)];
  return [row, { app: ours, 'empty app': theirs || '', ratio: theirs ? (ours / theirs).toFixed(2) : '' }];
});
console.table(Object.fromEntries(rows));

server.close();
await closeApp();
rmSync(folder, { recursive: true });
// Browsers with slowed-down pages don't always end by themselves.
process.exit();
