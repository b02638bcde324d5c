import { readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { modulesIn, writeScript } from './modules.mjs';

/** Browsers compile scripts side by side. More than three of them gain nothing. */
const PARTS = 3;

/** Has the functions compiled beside the page's own work, not one by one when they are first called. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/**
 * The first screen runs before the shared code is there. What it loads later must have a file of its own: a page that
 * is also a part of another page has none.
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

/** Cuts the script that starts the app into several that run one after the other, and gives their names. */
export function splitStart(folder, start) {
  const path = join(folder, start);
  checkStart(modulesIn(path));
  const code = readFileSync(path, 'utf8');
  rmSync(path);
  const parts = [''];
  for (const piece of code.split(/^(?=__d\()/m)) {
    if (parts.at(-1).length > code.length / PARTS) parts.push('');
    parts[parts.length - 1] += piece;
  }
  return parts.map((part, position) =>
    writeScript(folder, join(dirname(start), `start${position + 1}`), COMPILE_AHEAD + part),
  );
}
