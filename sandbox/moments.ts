import { isDeepStrictEqual } from 'node:util';
import { everyMemory, memoryOf } from './memory';

/** Whatever is taken back, the same request gets the same answer. */
export const ANSWERS = 'answers by transaction';
export const PAYMENT_KEYS = 'payment keys';

/** What is remembered at some time: copies, by whose memory it is in and by name. */
export type Moment = ReadonlyMap<string, unknown>;

/** Records are copied. What else they hold, such as a rule, stays the same. */
function copyOf<Value>(value: Value, copies = new Map<unknown, unknown>()): Value {
  if (Object(value) !== value) return value;
  if (copies.has(value)) return copies.get(value) as Value;
  const keep = (copy: unknown) => {
    copies.set(value, copy);
    return copy as Value;
  };
  if (value instanceof Map) {
    const copy = new Map();
    keep(copy);
    for (const [key, part] of value) copy.set(key, copyOf(part, copies));
    return copy as Value;
  }
  if (value instanceof Set) return keep(new Set(value));
  const isList = Array.isArray(value);
  if (!isList && Object.getPrototypeOf(value) !== Object.prototype) return value;
  const copy = isList ? [] : {};
  keep(copy);
  for (const [name, part] of Object.entries(value as object)) Reflect.set(copy, name, copyOf(part, copies));
  return copy as Value;
}

export function thisMoment(): Moment {
  const moment = new Map<string, unknown>();
  for (const [owner, memory] of everyMemory())
    for (const [name, value] of memory.entries())
      if (owner !== PAYMENT_KEYS && name !== ANSWERS)
        moment.set(JSON.stringify([owner, name]), copyOf(value));
  return moment;
}

/** Where two moments differ. */
export const changedBetween = (one: Moment, other: Moment) =>
  [...new Set([...one.keys(), ...other.keys()])].filter(
    place => !isDeepStrictEqual(one.get(place), other.get(place)),
  );

/** Puts these places back to how they were. */
export function goBackTo(moment: Moment, places: readonly string[]) {
  for (const place of places) {
    const [userId, name]: [string, string] = JSON.parse(place);
    if (moment.has(place)) memoryOf({ userId }).set(name, copyOf(moment.get(place)));
    else memoryOf({ userId }).forget(name);
  }
}
