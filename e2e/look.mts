import { existsSync, mkdirSync, readdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import { compileStart, findRunning } from '../scripts/running.mjs';
import { freePort, startBundler, startSandbox } from '../scripts/server.mjs';
import { closeApp, openApp, type Size, settled, signIn } from './app';
import { drawnBy } from './drawnBy';

const HELP = `Takes pictures of a screen, as a phone and as a tablet shows it. It takes seconds while "npm start" runs in this
folder, and about a minute otherwise.

  npm run look                              the sign-in screen
  npm run look -- ada                       what Ada sees first
  npm run look -- ada Claims "In process"   what she sees after these presses
  npm run look -- ada /open/claims          where a link leads her

  --text "Pay now"      which file draws this text
  --size phone|tablet   only one of the two
  --spanish             with the member's language changed to Spanish: name the presses in Spanish, too
  --large-text          with text twice as large
  --to FOLDER           where the pictures go
  --at ADDRESS          the built app of a running "npm run sandbox"`;

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    text: { type: 'string' },
    size: { type: 'string' },
    spanish: { type: 'boolean' },
    'large-text': { type: 'boolean' },
    to: { type: 'string', default: join(tmpdir(), 'look', basename(process.cwd())) },
    at: { type: 'string' },
    help: { type: 'boolean' },
  },
});
const [member, ...steps] = positionals;
const path = steps[0]?.startsWith('/') ? steps.shift() : undefined;

async function findApp() {
  if (options.at) return { sandbox: options.at, app: options.at };
  const running = await findRunning();
  if (running) return running;
  console.log('Starting the app. Pictures take seconds while "npm start" runs in this folder.');
  const sandbox = await startSandbox(await freePort());
  const bundler = await startBundler(await freePort(), sandbox.address);
  await compileStart(bundler.address);
  return { sandbox: sandbox.address, app: bundler.address };
}

/** Returns the previous language. */
async function changeLanguage(sandbox: string, language: string): Promise<string> {
  const body = JSON.stringify({ userId: member, language });
  const headers = { 'Content-Type': 'application/json' };
  const answer = await fetch(new URL('/sandbox/language', sandbox), { method: 'POST', headers, body });
  return (await answer.json()).before;
}

/** The provider's page first leads back to the sign-in page. */
const untilSignedIn = (page: Page) =>
  page.waitForFunction(
    () =>
      performance.getEntriesByName('screen Login/frog/login').length &&
      !document.querySelector('[data-testid$=login]'),
  );

async function walk(page: Page) {
  if (member) {
    await signIn(page, member);
    await untilSignedIn(page);
  }
  for (const text of steps) {
    // A page's code is compiled when it first opens.
    await settled(page);
    const named = page.getByLabel(text).or(page.getByText(text)).filter({ visible: true });
    const within = page.locator(':not([inert], [inert] *)');
    const press = named.and(within).first().click({ timeout: 10_000 });
    await press.catch(error => {
      throw error.name === 'TimeoutError' ? new Error(`"${text}" isn't here, or can't be pressed`) : error;
    });
  }
}

/** Tables of screens give their files relative to their own folder. */
const fileFrom = (name: string) =>
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter(path => basename(path) === 'screens.ts')
    .map(path => `${join('src', dirname(path), name)}.tsx`)
    .filter(path => existsSync(path));

/** The route, generation and screen of the current page, and the file that draws it. */
async function shownPlace(page: Page) {
  const [route, screen, file = ''] = await page.evaluate(() => {
    const marks = performance.getEntriesByType('mark') as PerformanceMark[];
    const [route, screen] = ['route ', 'screen '].map(kind =>
      marks.findLast(({ name }) => name.startsWith(kind)),
    );
    const [, file = ''] = /["']((?:\.|@)\/[^"']+)["']/.exec(screen?.detail ?? '') ?? [];
    return [route?.name, screen?.name, file];
  });
  const files = file.startsWith('@') ? [`${file.replace('@', 'src')}.tsx`] : file ? fileFrom(file) : [];
  return [route, screen, files.join(' or ')].filter(Boolean).join(', ');
}

async function look(size: Size, address: string) {
  const page = await openApp({ size, address, path, textSize: options['large-text'] ? 32 : 16 });
  // If a step fails, the picture shows why.
  await walk(page).catch(error => console.log(`${size}: ${error}`));
  await settled(page);

  const name = [...positionals, size].join(' ').replace(/[^\p{L}\d]+/gu, '-');
  const picture = resolve(options.to, `${name}.png`);
  await page.screenshot({ path: picture });
  const errors = (await page.consoleMessages()).filter(message => message.type() === 'error');
  const sources = options.text ? await drawnBy(page, options.text) : [];
  const texts = errors.map(error => {
    const isMissingFile = error.text().startsWith('Failed to load resource');
    return isMissingFile ? `${error.text()} ${error.location().url}` : error.text();
  });
  console.log(
    [picture, await shownPlace(page), ...sources, ...(await page.pageErrors()), ...new Set(texts)].join(
      '\n  ',
    ),
  );
}

if (options.help) {
  console.log(HELP);
  process.exit();
}
const { sandbox, app } = await findApp();
const before = options.spanish && (await changeLanguage(sandbox, 'es'));
mkdirSync(options.to, { recursive: true });
const sizes = (['phone', 'tablet'] as const).filter(size => size === (options.size ?? size));
await Promise.all(sizes.map(size => look(size, app)));
// The next run may use the same sandbox.
if (before) await changeLanguage(sandbox, before);
await closeApp();
process.exit();
