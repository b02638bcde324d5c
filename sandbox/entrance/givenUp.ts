import { isDeepStrictEqual } from 'node:util';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const WEEK = 7 * 24 * 60 * 60_000;

/** Of an address, a number or the security questions, the latest last. */
const allGivenUp = <Value>(member: DemoMember, name: string) =>
  memoryOf(member).get(`${name} before`, (): { value: Value; until: number }[] => []);

/** What a member has given up within a week, the first one first. */
export const givenUp = <Value>(member: DemoMember, name: string): readonly Value[] =>
  allGivenUp<Value>(member, name).flatMap(({ value, until }) => (until + WEEK > Date.now() ? [value] : []));

/**
 * Whether something lets somebody in. For a week after a change neither the new one does nor the one before, also for whoever
 * goes back to it: a stranger may have made the change on an open phone, and what a member leaves is often known to others.
 */
export const hasStood = (member: DemoMember, name: string) => givenUp(member, name).length === 0;

/** Makes a change. What is saved again as it was is none. */
export function giveUp<Value>(member: DemoMember, name: string, read: () => Value, change: () => void) {
  const value = read();
  change();
  if (!isDeepStrictEqual(read(), value)) allGivenUp<Value>(member, name).push({ value, until: Date.now() });
}
