export interface SortOptions {
  data: readonly object[] | null;
  /** The field to sort by. */
  type: string | null;
  /** 1 means ascending, anything else descending. */
  order: number | null;
}

/** Null is sorted after all values, and missing fields after null. */
const rankOf = (value: unknown) => (value === undefined ? 2 : value === null ? 1 : 0);

function compare(one: unknown, other: unknown): number {
  if (rankOf(one) || rankOf(other)) return rankOf(one) - rankOf(other);
  if (typeof one === 'number' && typeof other === 'number') return one - other;
  const [first, second] = [String(one), String(other)];
  return first < second ? -1 : Number(first > second);
}

/** A sorted copy of the list. In descending lists, equal entries are in reverse order. */
export function sortApplications<Item extends object>({ data, type, order }: SortOptions): Item[] {
  const fieldOf = (item: object): unknown => (type ? Reflect.get(item, type) : null);
  const sorted = [...(data ?? [])].sort((one, other) => compare(fieldOf(one), fieldOf(other)));
  return (order === 1 ? sorted : sorted.reverse()) as Item[];
}
