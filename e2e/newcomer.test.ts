import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { openApp, signIn } from './app';
import { journey } from './journey';

/** In milliseconds. Each part of the app is compiled when it first opens. */
const PATIENCE = 3 * 60_000;

journey('Whoever starts the app as the README says can sign in', async () => {
  // In a group of its own, so that all that it starts ends with it. It only runs today.
  const { pid = Number.NaN, stdout } = spawn('npm start', {
    shell: true,
    detached: true,
    env: { ...process.env, NODE_OPTIONS: '', CLOCK: '' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const end = () => process.kill(-pid);
  process.once('exit', end);
  try {
    let address: string | undefined;
    for await (const line of createInterface(stdout)) {
      [, address] = /The app is ready: (\S+)/.exec(line) ?? [];
      if (address) break;
    }
    assert.ok(address, 'npm start has ended.');
    const page = await openApp({ address });
    page.setDefaultTimeout(PATIENCE);
    await signIn(page, 'ada');
    await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  } finally {
    process.off('exit', end);
    end();
  }
});
