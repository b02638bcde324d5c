import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * How the bundler writes a module: `__d(function…{…},id,dependencies);`, from the beginning of a line to the end of the
 * same or a later one. When a new version of it writes otherwise, this is the place to follow.
 */
const MODULE = /^__d\([\s\S]*?\},(\d+),([[{][^\n]*)\);$/gm;

/** The modules of an exported script, with the ids of those that each of them needs. */
export function modulesIn(file) {
  const script = readFileSync(file, 'utf8');
  try {
    const modules = [...script.matchAll(MODULE)].map(([code, id, list]) => {
      const { paths = {}, ...needs } = JSON.parse(list);
      // What has a path of its own is loaded when it is needed.
      const ids = Object.values(needs).map(String);
      return { id, code, needs: ids.filter(need => !(need in paths)) };
    });
    if (modules.length === (script.match(/^__d\(/gm) ?? []).length) return modules;
  } catch {}
  throw new Error(
    `${file}: the bundler writes its modules otherwise than scripts/browserApp/modules.mjs expects.`,
  );
}

/** All modules that these need, and those that they need. */
export function everythingFor(modules, known) {
  const found = new Set();
  const waiting = modules.flatMap(({ needs }) => needs);
  while (waiting.length) {
    const id = waiting.pop();
    if (found.has(id)) continue;
    found.add(id);
    waiting.push(...(known.get(id)?.needs ?? []));
  }
  return found;
}

/** Browsers keep a script for ever, so its name tells its content. Gives the name. */
export function writeScript(folder, name, code) {
  const file = `${name}-${createHash('md5').update(code).digest('hex').slice(0, 8)}.js`;
  writeFileSync(join(folder, file), code);
  return file;
}
