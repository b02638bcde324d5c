/** In characters of code: loading one more script costs as much as this much unneeded code. */
const PRICE_OF_A_SCRIPT = 50_000;

const groupOf = (modules, pages) => ({
  modules,
  pages: new Set(pages),
  size: modules.reduce((sum, { code }) => sum + code.length, 0),
});

/** Groups modules that are needed by the same pages. */
function groupByPages(modules, pages) {
  const groups = new Map();
  for (const module of modules) {
    const users = pages.filter(({ needs }) => needs.has(module.id));
    const key = users.map(({ file }) => file).join();
    groups.set(key, groupOf([...(groups.get(key)?.modules ?? []), module], users));
  }
  return [...groups.values()].filter(group => group.pages.size);
}

/** How much all pages together save if two groups become one script. */
function savedBy(one, other) {
  const both = [...one.pages].filter(page => other.pages.has(page)).length;
  const inVain = (one.pages.size - both) * other.size + (other.pages.size - both) * one.size;
  return both * PRICE_OF_A_SCRIPT - inVain;
}

const pairsOf = (group, others) =>
  others.map(other => ({ group, other, saved: savedBy(group, other) })).filter(({ saved }) => saved > 0);

/** Groups modules so that pages load few scripts, with little code that they don't need. */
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
