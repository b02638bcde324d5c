import { isDeepStrictEqual } from 'node:util';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const WEEK = 7 * 24 * 60 * 60_000;
/** What a member gave up longer ago may be somebody else's by now: whoever has their old desk or home. */
const SEASON = 13 * WEEK;

interface Earlier<Value> {
  value: Value;
  from: number;
  until: number;
}

/** What a member has given up, the latest last. */
const earlierOf = <Value>(member: DemoMember, name: string) =>
  memoryOf(member).get(`${name} before`, (): Earlier<Value>[] => []);

const timeOf = <Value>({ from, until }: Earlier<Value>) => until - from;

/**
 * What lets somebody in and can be changed on an open phone: whoever picks one up could name an address of their own, or
 * choose answers. A change counts only once the member has had time to notice. Until then counts what has stood for longest
 * of all that was given up lately: a member who notices late is rid of a stranger's at once, whatever they take in its place.
 */
export function whatCounts<Value>(member: DemoMember, name: string, now: Value): Value {
  const earlier = earlierOf<Value>(member, name);
  const changedAt = earlier.at(-1)?.until ?? 0;
  if (changedAt + WEEK < Date.now()) return now;
  const lately = earlier.filter(({ until }) => until + SEASON > changedAt);
  return lately.reduce((one, other) => (timeOf(other) > timeOf(one) ? other : one)).value;
}

/** Makes a change. What is saved again as it was is none. */
export function changeWhatCounts<Value>(
  member: DemoMember,
  name: string,
  read: () => Value,
  change: () => void,
) {
  const value = read();
  change();
  if (isDeepStrictEqual(read(), value)) return;
  const earlier = earlierOf<Value>(member, name);
  earlier.push({ value, from: earlier.at(-1)?.until ?? 0, until: Date.now() });
}
