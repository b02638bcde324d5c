import { readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

/**
 * The pages that a member may see first, and what comes with them by itself. What they need grows with them alone,
 * however many features there are.
 */
const FIRST_PAGES =
  /^(MainTabNavigator|DashboardContainer|CurrentHome|OlderHome|PlanChoiceContainer|PlanChoice|listenForMember|Svgs|loadAhead)-/;

/** A line of a script: `__d(function…{…},id,dependencies);` */
const MODULE = /^__d\(.*\},(\d+),([[{][^\n]*)\);$/;

/** Some have several lines. */
const MODULE_END = /\},(\d+),[^\n]*\);$/gm;

function modulesIn(file) {
  return readFileSync(file, 'utf8')
    .split('\n')
    .flatMap(code => {
      const [, id, list] = MODULE.exec(code) ?? [];
      if (!id) return [];
      const { paths = {}, ...needs } = JSON.parse(list);
      // What has a path of its own is loaded when it is needed.
      return {
        id,
        code,
        needs: Object.values(needs)
          .map(String)
          .filter(need => !(need in paths)),
      };
    });
}

/**
 * The first screen runs before the shared code is there. What it loads later must have a file of its own: a page that
 * is also a part of another page has none.
 */
export function checkStart(folder, start) {
  const known = new Set(
    [...readFileSync(join(folder, start), 'utf8').matchAll(MODULE_END)].map(([, id]) => id),
  );
  const wanting = modulesIn(join(folder, start)).filter(({ needs }) => needs.some(id => !known.has(id)));
  if (!wanting.length) return;
  throw new Error(
    `The start can't find a page that another page is made of, too. It is named by:\n${wanting
      .map(({ code }) => code.slice(0, 600))
      .join('\n')}`,
  );
}

/** All modules that these need, and those that they need. */
function everythingFor(modules, known) {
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

/**
 * The exporter puts whatever two pages share into one file. This one keeps what the first pages need; the rest goes
 * into a second file. Gives the second file, and the scripts that do without it.
 */
export function splitSharedCode(folder, shared, scripts) {
  const file = join(folder, shared);
  const modules = modulesIn(file);
  const pages = scripts
    .filter(script => script !== shared)
    .map(script => [script, modulesIn(join(folder, script))]);
  const known = new Map([...modules, ...pages.flatMap(([, own]) => own)].map(module => [module.id, module]));

  const first = everythingFor(
    pages.filter(([script]) => FIRST_PAGES.test(basename(script))).flatMap(([, own]) => own),
    known,
  );
  const [early, late] = [true, false].map(isFirst => modules.filter(({ id }) => first.has(id) === isFirst));
  const second = shared.replace('__common', '__more');
  const codeOf = part => part.map(({ code }) => code).join('\n');
  writeFileSync(file, codeOf(early));
  writeFileSync(join(folder, second), codeOf(late));

  const lateIds = new Set(late.map(({ id }) => id));
  const doWithout = pages.filter(([, own]) => ![...everythingFor(own, known)].some(id => lateIds.has(id)));
  return { second, doWithout: doWithout.map(([script]) => basename(script)) };
}
