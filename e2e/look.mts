import { mkdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { freePort, startBundler, startSandbox } from '../scripts/server.mjs';
import { closeApp, openApp, type Size, signIn } from './app';

const HELP = `Takes pictures of a screen, as a phone and as a tablet shows it.

  npm run look -- [member] [text to press]... [options]

  npm run look                             the sign-in screen
  npm run look -- ada                      what Ada sees first
  npm run look -- ada Claims "Lab visit"   what she sees after these presses

  --size phone|tablet   only one of the two
  --spanish             with Spanish texts
  --large-text          with text twice as large
  --to FOLDER           where the pictures go
  --at ADDRESS          the app of a running "npm start": quicker, and in the state that you left it in`;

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
const [member, ...presses] = positionals;

async function startApp() {
  const sandbox = await startSandbox(await freePort());
  return (await startBundler(await freePort(), sandbox.address)).address;
}

async function look(size: Size, address: string) {
  const page = await openApp({ size, address, textSize: options['large-text'] ? 32 : 16 });
  if (member) await signIn(page, member);
  for (const text of presses) await page.getByText(text).first().click();
  await page.waitForLoadState('networkidle');
  const path = join(resolve(options.to), `${[...positionals, size].join('-').replace(/[^\w-]+/g, '_')}.png`);
  await page.screenshot({ path });
  console.log(path);
  const errors = (await page.consoleMessages()).filter(message => message.type() === 'error');
  for (const fault of [...(await page.pageErrors()), ...errors.map(error => error.text())])
    console.log(`  ${fault}`);
}

if (options.help) {
  console.log(HELP);
} else {
  const address = options.at ?? (await startApp());
  mkdirSync(options.to, { recursive: true });
  const sizes: Size[] =
    options.size === 'phone' || options.size === 'tablet' ? [options.size] : ['phone', 'tablet'];
  for (const size of sizes) await look(size, address);
  await closeApp();
  process.exit();
}
