import { isDeepStrictEqual } from 'node:util';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const WEEK = 7 * 24 * 60 * 60_000;
/** What a member gave up longer ago may be somebody else's by now: whoever has their old desk or home. */
const SEASON = 13 * WEEK;

interface Before<Value> {
  value: Value;
  until: number;
}

const beforeOf = <Value>(member: DemoMember, name: string, now: Value) =>
  memoryOf(member).get(`${name} before`, (): Before<Value> => ({ value: now, until: 0 }));

/**
 * What lets somebody in and can be changed on an open phone: whoever picks one up could name an address of their own, or
 * choose answers. A change counts only once the member has had time to notice.
 */
export function whatCounts<Value>(member: DemoMember, name: string, now: Value): Value {
  const { value, until } = beforeOf(member, name, now);
  return until > Date.now() ? value : now;
}

/**
 * Makes a change. However many follow, the first value goes on to count: a member who notices late is rid of a stranger's at
 * once, whatever they take in its place. What is saved again as it was is no change.
 */
export function changeWhatCounts<Value>(
  member: DemoMember,
  name: string,
  read: () => Value,
  change: () => void,
) {
  const now = read();
  change();
  if (isDeepStrictEqual(read(), now)) return;
  const { value, until } = beforeOf(member, name, now);
  const isFirst = until + SEASON < Date.now();
  const before: Before<Value> = { value: isFirst ? now : value, until: Date.now() + WEEK };
  memoryOf(member).set(`${name} before`, before);
}
