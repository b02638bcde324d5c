import { isDeepStrictEqual } from 'node:util';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const WEEK = 7 * 24 * 60 * 60_000;

/** Earlier addresses and numbers, latest last. They hear of changes, which somebody else may have made. */
const allGivenUp = <Value>(member: DemoMember, name: string) =>
  memoryOf(member).get(`${name} before`, (): { value: Value; until: number }[] => []);

/** What a member has changed in the last week, oldest first. */
export const givenUp = <Value>(member: DemoMember, name: string): readonly Value[] =>
  allGivenUp<Value>(member, name).flatMap(({ value, until }) => (until + WEEK > Date.now() ? [value] : []));

/** Makes a change. Saving the same value again doesn't count as one. */
export function giveUp<Value>(member: DemoMember, name: string, read: () => Value, change: () => void) {
  const value = read();
  change();
  if (!isDeepStrictEqual(read(), value)) allGivenUp<Value>(member, name).push({ value, until: Date.now() });
}
