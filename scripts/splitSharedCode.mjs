import { rmSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { modulesIn, writeScript } from './modules.mjs';

/**
 * Which scripts a member needs first, and what comes with them by itself. What they need grows with them alone, however
 * many features there are.
 */
const STAGES = {
  __signIn: /^(memberClient|identityProvider)-/,
  __home:
    /^(MainTabNavigator|DashboardContainer|CurrentHome|OlderHome|PlanChoiceContainer|PlanChoice|listenForMember|Svgs|loadAhead)-/,
  __others: /./,
};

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
 * The exporter puts whatever two pages share into one file. Cuts it into one for each stage, and gives these with the
 * scripts that need nothing of a later stage.
 */
export function splitSharedCode(folder, shared, scripts) {
  const pages = scripts.map(script => ({ name: basename(script), modules: modulesIn(join(folder, script)) }));
  const left = new Map(modulesIn(join(folder, shared)).map(module => [module.id, module]));
  const known = new Map([
    ...left,
    ...pages.flatMap(({ modules }) => modules.map(module => [module.id, module])),
  ]);
  for (const page of pages) page.needs = everythingFor(page.modules, known);
  rmSync(join(folder, shared));

  const waiting = new Set(pages);
  return Object.entries(STAGES).map(([stage, names]) => {
    const needed = new Set(pages.filter(({ name }) => names.test(name)).flatMap(({ needs }) => [...needs]));
    const part = [...left.values()].filter(({ id }) => needed.has(id));
    for (const { id } of part) left.delete(id);
    const code = part.map(module => module.code).join('\n');
    const file = writeScript(folder, join(dirname(shared), stage), code);
    const served = [...waiting].filter(({ needs }) => ![...needs].some(id => left.has(id)));
    for (const page of served) waiting.delete(page);
    // Whatever else there is needs the last one.
    return { file, enoughFor: left.size ? served.map(({ name }) => name) : [] };
  });
}
