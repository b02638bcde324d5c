import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const WEEK = 7 * 24 * 60 * 60_000;

interface Before<Value> {
  value: Value;
  until: number;
}

/**
 * What lets somebody in and can be changed on an open phone: whoever picks one up could name an address of their own, or
 * choose answers. A change counts only once the member has had time to notice.
 */
export function whatCounts<Value>(member: DemoMember, name: string, now: Value): Value {
  const before = memoryOf(member).get(`${name} before`, (): Before<Value> => ({ value: now, until: 0 }));
  return before.until > Date.now() ? before.value : now;
}

/** To be called before each change. However many follow, the first value goes on to count. */
export function keepCounting<Value>(member: DemoMember, name: string, now: Value) {
  const value = whatCounts(member, name, now);
  memoryOf(member).set(`${name} before`, { value, until: Date.now() + WEEK });
}
