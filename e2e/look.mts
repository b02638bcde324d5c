import { mkdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import { freePort, startBundler, startSandbox } from '../scripts/server.mjs';
import { closeApp, openApp, type Size, settled, signIn } from './app';

const HELP = `Takes pictures of a screen, as a phone and as a tablet shows it.

  npm run look                             the sign-in screen
  npm run look -- ada                      what Ada sees first
  npm run look -- ada Claims "Lab visit"   what she sees after these presses
  npm run look -- ada /open/claims         where a link leads her

  --size phone|tablet   only one of the two
  --spanish             with the member's language changed to Spanish
  --large-text          with text twice as large
  --to FOLDER           where the pictures go
  --at ADDRESS          the built app of a running "npm run sandbox", which takes less time`;

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string' },
    spanish: { type: 'boolean' },
    'large-text': { type: 'boolean' },
    to: { type: 'string', default: join(tmpdir(), 'look') },
    at: { type: 'string' },
    help: { type: 'boolean' },
  },
});
const [member, ...steps] = positionals;
const path = steps[0]?.startsWith('/') ? steps.shift() : undefined;

async function startApp() {
  const sandbox = await startSandbox(await freePort());
  const bundler = await startBundler(await freePort(), sandbox.address);
  return { sandbox: sandbox.address, app: bundler.address };
}

async function walk(page: Page) {
  if (member) await signIn(page, member);
  for (const text of steps) {
    const named = page.getByLabel(text).or(page.getByText(text)).filter({ visible: true });
    const within = page.locator(':not([inert], [inert] *)');
    await named.and(within).first().click({ timeout: 10_000 });
  }
}

async function look(size: Size, address: string) {
  const page = await openApp({ size, address, path, textSize: options['large-text'] ? 32 : 16 });
  // Where a step fails, the picture shows why.
  await walk(page).catch(error => console.log(`${size}: ${error}`));
  await settled(page);

  const name = [...positionals, size].join(' ').replace(/[^\p{L}\d]+/gu, '-');
  const picture = resolve(options.to, `${name}.png`);
  await page.screenshot({ path: picture });
  const errors = (await page.consoleMessages()).filter(message => message.type() === 'error');
  const texts = errors.map(error => {
    const isMissingFile = error.text().startsWith('Failed to load resource');
    return isMissingFile ? `${error.text()} ${error.location().url}` : error.text();
  });
  console.log([picture, ...(await page.pageErrors()), ...new Set(texts)].join('\n  '));
}

if (options.help) {
  console.log(HELP);
  process.exit();
}
const { sandbox, app } = options.at ? { sandbox: options.at, app: options.at } : await startApp();
if (options.spanish) {
  const body = JSON.stringify({ userId: member, language: 'es' });
  const headers = { 'Content-Type': 'application/json' };
  await fetch(new URL('/sandbox/language', sandbox), { method: 'POST', headers, body });
}
mkdirSync(options.to, { recursive: true });
const sizes = (['phone', 'tablet'] as const).filter(size => size === (options.size ?? size));
await Promise.all(sizes.map(size => look(size, app)));
await closeApp();
process.exit();
