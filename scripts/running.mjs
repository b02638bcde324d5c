import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

const FOLDER = '.expo';
const NOTE = `${FOLDER}/running.json`;

/** Lets other programs of this folder find what runs here, until this process ends. */
export function noteRunning(addresses) {
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(NOTE, JSON.stringify(addresses));
  process.once('exit', () => rmSync(NOTE, { force: true }));
}

/**
 * Asks for the code before a browser does, so that the first page opens at once. Tells whether it compiles.
 */
export async function compileStart(app) {
  const page = await (await fetch(app)).text();
  const [, code] = /<script src="([^"]+)"/.exec(page) ?? [];
  const { ok } = await fetch(new URL(code, app));
  return ok;
}

/** Where "npm start" runs the app of this folder and its sandbox, if it does. */
export async function findRunning() {
  try {
    const addresses = JSON.parse(readFileSync(NOTE, 'utf8'));
    await Promise.all(Object.values(addresses).map(address => fetch(address)));
    return addresses;
  } catch {
    return undefined;
  }
}
