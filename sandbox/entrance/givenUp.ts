import { isDeepStrictEqual } from 'node:util';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const WEEK = 7 * 24 * 60 * 60_000;

/** Earlier addresses, numbers or security questions, latest last. */
const allGivenUp = <Value>(member: DemoMember, name: string) =>
  memoryOf(member).get(`${name} before`, (): { value: Value; until: number }[] => []);

/** What a member has changed in the last week, oldest first. */
export const givenUp = <Value>(member: DemoMember, name: string): readonly Value[] =>
  allGivenUp<Value>(member, name).flatMap(({ value, until }) => (until + WEEK > Date.now() ? [value] : []));

/**
 * Whether something can prove who somebody is. For a week after a change, neither the new value nor the old one can,
 * even if it is changed back: a stranger may have made the change on an unlocked phone, and others often know what a
 * member has given up.
 */
export const hasStood = (member: DemoMember, name: string) => givenUp(member, name).length === 0;

/** Makes a change. Saving the same value again doesn't count as one. */
export function giveUp<Value>(member: DemoMember, name: string, read: () => Value, change: () => void) {
  const value = read();
  change();
  if (!isDeepStrictEqual(read(), value)) allGivenUp<Value>(member, name).push({ value, until: Date.now() });
}
