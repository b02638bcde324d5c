import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

const FOLDER = '.expo';
const NOTE = `${FOLDER}/running.json`;

/** Lets other programs in this folder find the running servers, until this process ends. The first ones count. */
export async function noteRunning(addresses) {
  if (await findRunning()) return;
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(NOTE, JSON.stringify(addresses));
  process.once('exit', () => rmSync(NOTE, { force: true }));
}

/**
 * Requests the code before a browser does, so that the first page opens at once. Returns whether it compiles.
 */
export async function compileStart(app) {
  const page = await (await fetch(app)).text();
  const [, code] = /<script src="([^"]+)"/.exec(page) ?? [];
  const { ok } = await fetch(new URL(code, app));
  return ok;
}

/** The addresses of the app and the sandbox, if "npm start" is running in this folder. */
export async function findRunning() {
  try {
    const addresses = JSON.parse(readFileSync(NOTE, 'utf8'));
    await Promise.all(Object.values(addresses).map(address => fetch(address)));
    return addresses;
  } catch {
    return undefined;
  }
}
