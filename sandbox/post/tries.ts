import { memoryOf } from '../memory';

export const MOST_WRONG_TRIES = 5;
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const FIRST_LOCK = 15 * MINUTE;
/** Pages tell at which time it ends, without the day. */
const LONGEST_LOCK = 8 * HOUR;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;

/**
 * Whom wrong answers are counted for: a member, or a text of one's own for what counts apart, such as a network. Somebody whom
 * the plan doesn't know is locked as others are, or strangers could tell who is a member.
 */
export interface Person {
  memberNumber: string;
  /** So many wrong answers within a day lock them. */
  most?: number;
  /** So many within a month lock them for another one: what is short is found by trying for weeks, between all locks. */
  mostInMonth?: number;
}

interface Tries {
  /** When answers were wrong, in the last month. */
  times: readonly number[];
  /** One after the other, with less than a day between them. */
  locks: number;
  lockedUntil: number;
}

/** By member number: all strangers share one memory, and one of them must not lock out the others. */
const everybodys = () => memoryOf({ userId: 'tries' }).get('tries', () => new Map<string, Tries>());

/** For how many minutes nobody can prove to be this person; 0 when anybody may try. */
export const minutesLocked = ({ memberNumber }: Person) =>
  Math.ceil(Math.max((everybodys().get(memberNumber)?.lockedUntil ?? 0) - Date.now(), 0) / MINUTE);

/**
 * Counts an answer that only this person could have given right. Each lock lasts twice as long as the one before:
 * four digits would be found within days.
 */
export function countTry(
  { memberNumber, most = MOST_WRONG_TRIES, mostInMonth = Number.POSITIVE_INFINITY }: Person,
  isRight: boolean,
) {
  if (isRight) return void everybodys().delete(memberNumber);
  const now = Date.now();
  const before = everybodys().get(memberNumber) ?? { times: [], locks: 0, lockedUntil: 0 };
  const times = [...before.times.filter(time => time > now - MONTH), now];
  // Where many people share a network, somebody mistypes each day.
  const lately = times.filter(time => time >= Math.max(now - DAY, before.lockedUntil));
  const locks = before.lockedUntil > now - DAY ? before.locks : 0;
  const isLocked = lately.length >= most;
  const nextLock = isLocked ? Math.min(FIRST_LOCK * 2 ** locks, LONGEST_LOCK) : 0;
  const lock = times.length >= mostInMonth ? MONTH : nextLock;
  everybodys().set(memberNumber, {
    times,
    locks: isLocked ? locks + 1 : locks,
    lockedUntil: lock ? now + lock : before.lockedUntil,
  });
}

/** Wrong codes and answers of somebody who has forgotten their password, or opens an account. */
export const proofOf = ({ memberNumber }: Person): Person => ({
  memberNumber: `proof of ${memberNumber}`,
  mostInMonth: 20,
});

/** Wrong passwords count apart from wrong codes: who guesses those must not keep the member from signing in. */
export const passwordOf = ({ memberNumber }: Person): Person => ({
  memberNumber: `password of ${memberNumber}`,
});
