import { readFileSync } from 'node:fs';

/** `__d(function…{…},id,dependencies);` from the beginning of a line to the end of the same or a later one. */
const MODULE = /^__d\([\s\S]*?\},(\d+),([[{][^\n]*)\);$/gm;

/** The modules of an exported script, with the ids of those that each of them needs. */
export function modulesIn(file) {
  return [...readFileSync(file, 'utf8').matchAll(MODULE)].map(([code, id, list]) => {
    const { paths = {}, ...needs } = JSON.parse(list);
    // What has a path of its own is loaded when it is needed.
    const ids = Object.values(needs).map(String);
    return { id, code, needs: ids.filter(need => !(need in paths)) };
  });
}
