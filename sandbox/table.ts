/** A table that is easy to read: one row per line, its cells between bars. Empty lines separate groups. */
export const rowsOf = (table: string): string[][] =>
  table
    .trim()
    .split('\n')
    .filter(line => line.trim())
    .map(line => line.split('|').map(cell => cell.trim()));

export const listOf = (cell = '') =>
  cell
    .split(',')
    .map(entry => entry.trim())
    .filter(Boolean);

/** The same index always gives the same entry, and successive ones take turns. */
export function pick<Entry>(list: readonly Entry[], index: number): Entry {
  const entry = list[index % list.length];
  if (entry === undefined) throw new Error('Nothing to pick from');
  return entry;
}
