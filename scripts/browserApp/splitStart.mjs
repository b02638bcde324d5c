import { readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { everythingFor, modulesIn, writeScript } from './modules.mjs';

/**
 * Browsers compile scripts in parallel, but more than three gain nothing. After these shares of the code, the
 * first and the second end. The first is the shortest, as it runs while the others are still compiled.
 */
const ENDS = [0.26, 0.63];

/** Makes browsers compile all functions in the background, instead of each one when it is first called. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/** The modules that the exporter runs first, at the end of the script. */
const RUNS = /^__r\((\d+)\)/gm;

/**
 * The first screen runs before the shared code has loaded, so whatever it loads later needs a file of its
 * own. A page that is also part of another page has none.
 */
function checkStart(modules) {
  const known = new Set(modules.map(({ id }) => id));
  const wanting = modules.filter(({ needs }) => needs.some(id => !known.has(id)));
  if (!wanting.length) return;
  throw new Error(
    `The start can't find a page that another page is made of, too. It is named by:\n${wanting
      .map(({ code }) => code.slice(0, 600))
      .join('\n')}`,
  );
}

/** The modules that can run as soon as these are loaded, in the original order. */
function firstToRun(entries, here, known) {
  const isReady = id =>
    here.has(id) && [...everythingFor([known.get(id)], known)].every(need => here.has(need));
  const ready = new Set();
  let ids = entries;
  while (ids) {
    const waits = ids.findIndex(id => !isReady(id));
    for (const id of waits < 0 ? ids : ids.slice(0, waits)) ready.add(id);
    ids = known.get(ids[waits])?.needs;
  }
  return [...ready];
}

/** In a function of its own. Otherwise, developer tools parse the whole script again to locate an error. */
const run = ids => `\nqueueMicrotask(()=>{${ids.map(id => `__r(${id})`).join(';')}});`;

/** Splits the script that starts the app into several, which run one after the other. Returns their names. */
export function splitStart(folder, start) {
  const path = join(folder, start);
  const modules = modulesIn(path);
  checkStart(modules);
  const entries = [...readFileSync(path, 'utf8').matchAll(RUNS)].map(([, id]) => id);
  rmSync(path);

  const size = modules.reduce((sum, { code }) => sum + code.length, 0);
  const parts = [[]];
  let written = 0;
  for (const module of modules) {
    if (written > size * ENDS[parts.length - 1]) parts.push([]);
    parts.at(-1).push(module);
    written += module.code.length;
  }

  const known = new Map(modules.map(module => [module.id, module]));
  const here = new Set();
  return parts.map((part, position) => {
    for (const { id } of part) here.add(id);
    const code = part.map(module => module.code).join('\n');
    const name = join(dirname(start), `start${position + 1}`);
    return writeScript(folder, name, COMPILE_AHEAD + code + run(firstToRun(entries, here, known)));
  });
}
