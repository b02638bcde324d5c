import { isDeepStrictEqual } from 'node:util';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const WEEK = 7 * 24 * 60 * 60_000;
const MONTH = 30 * 24 * 60 * 60_000;

interface Before<Value> {
  value: Value;
  until: number;
  /** What counted before the first of several changes. */
  first: Value;
}

const beforeOf = <Value>(member: DemoMember, name: string, now: Value) =>
  memoryOf(member).get(`${name} before`, (): Before<Value> => ({ value: now, until: 0, first: now }));

/**
 * What lets somebody in and can be changed on an open phone: whoever picks one up could name an address of their own, or
 * choose answers. A change counts only once the member has had time to notice. Whoever notices later, and goes back to what
 * they had, is rid of the stranger's at once.
 */
export function whatCounts<Value>(member: DemoMember, name: string, now: Value): Value {
  const { value, until, first } = beforeOf(member, name, now);
  return until > Date.now() && !isDeepStrictEqual(now, first) ? value : now;
}

/** To be called before each change. However many follow, the first value goes on to count. */
export function keepCounting<Value>(member: DemoMember, name: string, now: Value) {
  const value = whatCounts(member, name, now);
  const { until, first } = beforeOf(member, name, now);
  const isFirst = until + MONTH < Date.now();
  const before: Before<Value> = { value, until: Date.now() + WEEK, first: isFirst ? value : first };
  memoryOf(member).set(`${name} before`, before);
}
