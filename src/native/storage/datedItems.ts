import { readItems, removeItems, storeItem } from './userDefaults';

const isOver = (stored: string) => !(Number.parseInt(stored, 10) > Date.now());

/** The expiry date needs no key, so that old items can be deleted even if nobody opens them again. */
export const storeUntil = (until: number, sealed: string, key: string) =>
  storeItem(`${until} ${sealed}`, key);

/** All items whose keys start like this. Expired ones are deleted. */
export async function readDated(beginning: string): Promise<ReadonlyMap<string, string>> {
  const stored = [...(await readItems(beginning))];
  await removeItems(stored.flatMap(([key, text]) => (isOver(text) ? [key] : [])));
  return new Map(stored.flatMap(([key, text]) => (isOver(text) ? [] : [[key, text.replace(/^\d+ /, '')]])));
}
