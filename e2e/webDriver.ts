import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { connect, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { freePort } from '../scripts/server.mjs';

// Playwright can't control the Firefox and WebKit that Debian has. Both know WebDriver, the standard for tests.

/** The standard's commands that the journeys need, with their HTTP methods and paths. */
const COMMANDS = {
  NewSession: 'POST',
  Navigate: 'POST /url',
  ExecuteScript: 'POST /execute/sync',
  ElementClick: 'POST /element/{id}/click',
  ElementSendKeys: 'POST /element/{id}/value',
  GetWindowHandles: 'GET /window/handles',
  SwitchToWindow: 'POST /window',
  CloseWindow: 'DELETE /window',
  SetWindowRect: 'POST /window/rect',
  TakeScreenshot: 'GET /screenshot',
} as const;

type Body = Readonly<Record<string, unknown>>;

export interface Driver {
  send: <Answer>(command: keyof typeof COMMANDS, body?: Body) => Promise<Answer>;
  close: () => void;
}

/** In milliseconds. Computers may be busy. */
const PATIENCE = 60_000;

/** Tries until it works, and fails with the last error. */
export async function untilDone<Result>(tryIt: () => Promise<Result>): Promise<Result> {
  for (const giveUpAt = Date.now() + PATIENCE; ; await wait(200)) {
    try {
      return await tryIt();
    } catch (error) {
      if (Date.now() > giveUpAt) throw error;
    }
  }
}

/** Returns what ends the program, with all others that it has started. */
function start(name: string, args: readonly string[]) {
  const program = spawn(name, args, { stdio: 'ignore', detached: true });
  const end = () => {
    process.off('exit', end);
    if (program.pid && program.exitCode === null) process.kill(-program.pid);
  };
  process.once('exit', end);
  return end;
}

/** Safari's engine, in a window that nobody sees. */
export async function openWebKit(): Promise<Driver> {
  const port = await freePort();
  const close = start('xvfb-run', ['--auto-servernum', 'WebKitWebDriver', `--port=${port}`]);
  let session = '/session';
  const send = async (command: keyof typeof COMMANDS, body: Body = {}) => {
    const [method, path = ''] = COMMANDS[command].split(' ');
    const address = `http://127.0.0.1:${port}${session}${path.replace('{id}', String(body.id))}`;
    const answer = await fetch(address, {
      method,
      body: method === 'POST' ? JSON.stringify(body) : undefined,
    });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(value.message);
    return value;
  };
  const { sessionId } = await untilDone(() => send('NewSession', { capabilities: {} }));
  session += `/${sessionId}`;
  return { send, close };
}

/** Messages begin with their length: `26:[0,1,"WebDriver:Navigate",…]`. */
async function* messagesFrom(socket: Socket) {
  let received = Buffer.alloc(0);
  for await (const piece of socket) {
    received = Buffer.concat([received, piece]);
    const start = received.indexOf(':') + 1;
    const finish = start + Number.parseInt(received.toString('latin1', 0, start), 10);
    if (received.length < finish) continue;
    yield JSON.parse(received.toString('utf8', start, finish));
    received = received.subarray(finish);
  }
}

/** Firefox takes the standard's commands at a socket, one after the other. */
export async function openFirefox(settings: Body = {}): Promise<Driver> {
  const port = await freePort();
  const profile = mkdtempSync(join(tmpdir(), 'firefox-'));
  process.once('exit', () => rmSync(profile, { recursive: true, force: true }));
  const lines = Object.entries({ 'marionette.port': port, ...settings }).map(
    ([name, value]) => `user_pref(${JSON.stringify(name)}, ${JSON.stringify(value)});\n`,
  );
  writeFileSync(join(profile, 'user.js'), lines.join(''));
  const end = start('firefox-esr', ['--headless', '--marionette', '--profile', profile]);
  const socket = await untilDone(
    () =>
      new Promise<Socket>((resolve, reject) => {
        const opened = connect(port, '127.0.0.1', () => resolve(opened)).once('error', reject);
      }),
  );
  const messages = messagesFrom(socket);
  // It introduces itself.
  await messages.next();
  const send = async (command: keyof typeof COMMANDS, body: Body = {}) => {
    const message = JSON.stringify([0, 0, `WebDriver:${command}`, body]);
    socket.write(`${Buffer.byteLength(message)}:${message}`);
    const { value: [, , error, answer] = [] } = await messages.next();
    if (error) throw new Error(error.message);
    return Object(answer).value === undefined ? answer : answer.value;
  };
  await send('NewSession');
  const close = () => {
    socket.destroy();
    end();
  };
  return { send, close };
}
