const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const mapRecord = (record: object, change: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

/** Removes all fields of records, but keeps the length of lists. */
function withoutFields(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutFields);
  if (!isRecord(value)) return undefined;
  return mapRecord(value, inner => (typeof inner === 'object' ? withoutFields(inner) : undefined));
}

/** Empties the records in lists, but keeps the length of lists. */
function hollow(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(entry => (isRecord(entry) ? {} : entry));
  return isRecord(value) ? mapRecord(value, hollow) : value;
}

/** Sets every other field to null: in a list, the first one of one record and the second one of the next. */
function patchy(value: unknown, place = 0, isListed = false): unknown {
  if (Array.isArray(value)) return value.map((entry, index) => patchy(entry, index, true));
  if (!isRecord(value)) return value;
  const isNull = (field: unknown, index: number) =>
    (index + place) % 2 === 1 && (isListed || typeof field !== 'object');
  return Object.fromEntries(
    Object.entries(value).map(([name, field], index) => [
      name,
      isNull(field, index) ? null : patchy(field, place, isListed),
    ]),
  );
}

/** What back ends answer if they have nothing, or nothing in the agreed format. */
const SPOILERS = {
  empty: () => ({}),
  nulls: (body: unknown) =>
    isRecord(body) ? mapRecord(body, value => (isRecord(value) ? mapRecord(value, () => null) : null)) : null,
  fieldless: withoutFields,
  hollow,
  patchy: (body: unknown) => patchy(body),
};

export type Spoilt = keyof typeof SPOILERS;

export const WAYS_TO_SPOIL = Object.keys(SPOILERS) as Spoilt[];

/** The same answer, made useless in this way. */
export async function spoil(answer: Response, way: Spoilt): Promise<Response> {
  if (!answer.ok || !answer.headers.get('Content-Type')?.includes('json')) return answer;
  return new Response(JSON.stringify(SPOILERS[way](await answer.json())), answer);
}
