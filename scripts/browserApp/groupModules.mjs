/** One more script costs a page as much time as so many characters of code that it doesn't need. */
const PRICE_OF_A_SCRIPT = 50_000;

const groupOf = (modules, pages) => ({
  modules,
  pages: new Set(pages),
  size: modules.reduce((sum, { code }) => sum + code.length, 0),
});

/** Modules that the same pages need. */
function groupByPages(modules, pages) {
  const groups = new Map();
  for (const module of modules) {
    const users = pages.filter(({ needs }) => needs.has(module.id));
    const key = users.map(({ file }) => file).join();
    groups.set(key, groupOf([...(groups.get(key)?.modules ?? []), module], users));
  }
  return [...groups.values()].filter(group => group.pages.size);
}

/** What all pages together save when two groups come in one script. */
function savedBy(one, other) {
  const both = [...one.pages].filter(page => other.pages.has(page)).length;
  const inVain = (one.pages.size - both) * other.size + (other.pages.size - both) * one.size;
  return both * PRICE_OF_A_SCRIPT - inVain;
}

const pairsOf = (group, others) =>
  others.map(other => ({ group, other, saved: savedBy(group, other) })).filter(({ saved }) => saved > 0);

/** Groups modules so that pages load few scripts, and little that they don't need. */
export function groupModules(modules, pages) {
  let groups = groupByPages(modules, pages);
  let pairs = groups.flatMap((group, place) => pairsOf(group, groups.slice(0, place)));
  while (pairs.length) {
    const { group, other } = pairs.reduce((best, pair) => (pair.saved > best.saved ? pair : best));
    const isLeft = one => one !== group && one !== other;
    const joined = groupOf([...group.modules, ...other.modules], [...group.pages, ...other.pages]);
    groups = groups.filter(isLeft);
    pairs = [...pairs.filter(pair => isLeft(pair.group) && isLeft(pair.other)), ...pairsOf(joined, groups)];
    groups.push(joined);
  }
  return groups.map(group => group.modules);
}
