import { readItems, removeItems, storeItem } from './userDefaults';

const isOver = (stored: string) => !(Number.parseInt(stored, 10) > Date.now());

/** Until when it is kept can be read without a key: what nobody opens any more goes once its time has passed. */
export const storeUntil = (until: number, sealed: string, key: string) =>
  storeItem(`${until} ${sealed}`, key);

/** All whose keys begin so and whose time has not passed. The others go. */
export async function readDated(beginning: string): Promise<ReadonlyMap<string, string>> {
  const stored = [...(await readItems(beginning))];
  await removeItems(stored.flatMap(([key, text]) => (isOver(text) ? [key] : [])));
  return new Map(stored.flatMap(([key, text]) => (isOver(text) ? [] : [[key, text.replace(/^\d+ /, '')]])));
}
