import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * How the bundler writes a module: `__d(function…{…},id,dependencies);`, which starts at the beginning of a
 * line and ends at the end of the same or a later one. If a new version changes this format, adapt it here.
 */
const MODULE = /^__d\([\s\S]*?\},(\d+),([[{][^\n(]*)\);$/gm;

/** The modules of an exported script, with the ids of the modules that each of them needs. */
export function modulesIn(file) {
  const script = readFileSync(file, 'utf8');
  try {
    const modules = [...script.matchAll(MODULE)].map(([code, id, list]) => {
      const { paths = {}, ...needs } = JSON.parse(list);
      // Modules with a path are loaded on demand.
      const ids = Object.values(needs).map(String);
      return { id, code, needs: ids.filter(need => !(need in paths)) };
    });
    if (modules.length === (script.match(/^__d\(/gm) ?? []).length) return modules;
  } catch {}
  throw new Error(
    `${file}: the bundler writes its modules otherwise than scripts/browserApp/modules.mjs expects.`,
  );
}

/** All modules that these need, directly or indirectly. */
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

/** Browsers cache scripts for ever, so the name contains a hash of the content. Returns the name. */
export function writeScript(folder, name, code) {
  const file = `${name}-${createHash('md5').update(code).digest('hex').slice(0, 8)}.js`;
  writeFileSync(join(folder, file), code);
  return file;
}
