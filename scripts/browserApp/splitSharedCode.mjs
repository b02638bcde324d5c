import { rmSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { groupModules } from './groupModules.mjs';
import { everythingFor, modulesIn, writeScript } from './modules.mjs';

/** The pages that members need first. Their shared code is separate, and doesn't grow with other features. */
const SIGN_IN = ['memberClient', 'identityProvider', 'startSession'];
const HOME = [
  'MainTabNavigator',
  'DashboardContainer',
  'CurrentHome',
  'OlderHome',
  'PlanChoiceContainer',
  'PlanChoice',
  'listenForMember',
  'Svgs',
  'loadAhead',
];
/** Members may need their ID card at once, at a counter. */
const CARD = ['IdCardContainer', 'IdCard'];

/** The end of a script's name, a hash that identifies it. */
const markOf = file => file.slice(-11, -3);

function findPages(names, pages) {
  const nameOf = ({ file }) => file.replace(/-\w+\.js$/, '');
  const missing = names.filter(name => !pages.some(page => nameOf(page) === name));
  if (missing.length)
    throw new Error(`No script is called ${missing.join(', ')}: what comes first has changed.`);
  return pages.filter(page => names.includes(nameOf(page)));
}

/**
 * The exporter puts all code that two pages share into one file. This splits it into a script for the
 * sign-in, one for the home, and one for each group of pages with the same needs. The first lists what each
 * page needs.
 */
export function splitSharedCode(folder, shared, scripts) {
  const pages = scripts.map(script => ({ file: basename(script), modules: modulesIn(join(folder, script)) }));
  const left = new Map(modulesIn(join(folder, shared)).map(module => [module.id, module]));
  const known = new Map([
    ...left,
    ...pages.flatMap(({ modules }) => modules.map(module => [module.id, module])),
  ]);
  for (const page of pages) page.needs = everythingFor(page.modules, known);
  rmSync(join(folder, shared));

  const takeFor = names => {
    const first = findPages(names, pages);
    const taken = [...left.values()].filter(({ id }) => first.some(({ needs }) => needs.has(id)));
    for (const { id } of taken) left.delete(id);
    return taken;
  };
  const write = (name, modules, start = '') =>
    writeScript(folder, join(dirname(shared), name), start + modules.map(({ code }) => code).join('\n'));

  const forSignIn = takeFor(SIGN_IN);
  const forHome = takeFor(HOME);
  const groups = groupModules([...left.values()], pages);
  const parts = [forHome, ...groups].map((modules, place) => ({
    modules,
    file: write(place ? '__shared' : '__home', modules),
  }));
  const partsFor = ({ needs }) =>
    [...parts.keys()].filter(place => parts[place].modules.some(({ id }) => needs.has(id)));
  const table = {
    parts: parts.map(({ file }) => `/${file}`),
    pages: Object.fromEntries(pages.map(page => [markOf(page.file), partsFor(page)])),
  };
  const signIn = write('__signIn', forSignIn, `sharedCode=${JSON.stringify(table)};\n`);
  const scriptsFor = names => {
    const first = findPages(names, pages);
    const places = new Set(first.flatMap(partsFor));
    return [
      ...[...places].map(place => parts[place].file),
      ...first.map(({ file }) => join(dirname(shared), file)),
    ];
  };
  const [home, ...homePages] = scriptsFor(HOME);
  const next = [[home], homePages, scriptsFor(CARD).filter(file => file !== home)];
  return { signIn, next, others: parts.map(({ file }) => file) };
}
