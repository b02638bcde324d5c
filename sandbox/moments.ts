import { isDeepStrictEqual } from 'node:util';
import { everyMemory, memoryOf } from './memory';

/** Never undone, so that a repeated request still gets the same answer. */
export const ANSWERS = 'answers by transaction';
export const PAYMENT_KEYS = 'payment keys';

/** A copy of everything remembered at one time, by the owner of the memory and the name. */
export type Moment = ReadonlyMap<string, unknown>;

/** Copies records and lists. Other values in them, such as functions, are shared. */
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

/** The places in which two moments differ. */
export const changedBetween = (one: Moment, other: Moment) =>
  [...new Set([...one.keys(), ...other.keys()])].filter(
    place => !isDeepStrictEqual(one.get(place), other.get(place)),
  );

/** Restores these places to an earlier moment. */
export function goBackTo(moment: Moment, places: readonly string[]) {
  for (const place of places) {
    const [userId, name]: [string, string] = JSON.parse(place);
    if (moment.has(place)) memoryOf({ userId }).set(name, copyOf(moment.get(place)));
    else memoryOf({ userId }).forget(name);
  }
}
