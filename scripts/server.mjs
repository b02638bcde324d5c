import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { bundleSandbox } from './bundleSandbox.mjs';

const PATIENCE = 60_000;

const tryPortOn = (host, port) =>
  new Promise((resolve, reject) => {
    const probe = createServer().on('error', reject);
    probe.listen(port, host, () => {
      const { port: found } = probe.address();
      probe.close(() => resolve(found));
    });
  });

/** Some systems report a port as free for the network although a local server uses it, so this tries both. */
const tryPort = async port => tryPortOn(undefined, await tryPortOn('127.0.0.1', port));

/** The wanted port, or any free one if it is in use. */
export const freePort = (wanted = 0) => tryPort(wanted).catch(() => tryPort(0));

/** Runs a Node program in a separate process, which ends with this one. Resolves as soon as it answers. */
async function startServer({ program, port, env }) {
  const address = `http://localhost:${port}`;
  const server = spawn(process.execPath, program, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  process.once('exit', () => server.kill());

  let said = '';
  for (const stream of [server.stdout, server.stderr]) {
    stream.setEncoding('utf8').on('data', text => {
      said = (said + text).slice(-10_000);
    });
  }
  const giveUpAt = Date.now() + PATIENCE;
  while (!(await fetch(address).catch(() => undefined))) {
    if (server.exitCode !== null || Date.now() > giveUpAt) {
      server.kill();
      throw new Error(`Nothing answers at ${address}. The server said:\n${said}`);
    }
    await wait(200);
  }
  return { address, server };
}

// Without this, a signal would end this process, but not the servers that it has started.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(1));

const runAgain = [
  'node_modules/tsx/dist/cli.mjs',
  'watch',
  '--clear-screen=false',
  '--include=sandbox/**/*.ts',
  'sandbox/main.ts',
];

/** All back ends and the built app at one address. With `appPort`, the app has another one, as at most plans. */
export const startSandbox = async (port, appPort = '') =>
  startServer({ program: [await bundleSandbox()], port, env: { PORT: `${port}`, APP_PORT: `${appPort}` } });

/** The same from its source code. It restarts when this changes, and everybody stays signed in. */
export function startSandboxFromSource(port) {
  const signIns = join(tmpdir(), `sign-ins-${process.pid}.json`);
  process.once('exit', () => rmSync(signIns, { force: true }));
  return startServer({ program: runAgain, port, env: { PORT: `${port}`, SIGN_INS_IN: signIns } });
}

/** Serves the app from its source code, with every change at once. A browser's first request compiles it. */
export const startBundler = (port, sandboxAddress) =>
  startServer({
    program: ['node_modules/expo/bin/cli', 'start', '--port', `${port}`],
    port,
    env: {
      EXPO_PUBLIC_SERVER: process.env.EXPO_PUBLIC_SERVER || sandboxAddress,
      EXPO_NO_DEPENDENCY_VALIDATION: '1',
      // Don't download a debugger: browsers have their own.
      EXPO_UNSTABLE_HEADLESS: '1',
    },
  });
