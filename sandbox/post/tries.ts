import { memoryOf } from '../memory';

export const MOST_WRONG_TRIES = 5;
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const FIRST_LOCK = 15 * MINUTE;
/** Pages only say at what time a lock ends, without the day. */
const LONGEST_LOCK = 8 * HOUR;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;

/**
 * For whom wrong answers are counted: a member, or another text for what is counted separately, such as a network.
 * People whom the plan doesn't know are locked in the same way. Otherwise, strangers could find out who is a member.
 */
export interface Person {
  memberNumber: string;
  /** How many wrong answers within a day cause a lock. */
  most?: number;
  /** How many within a month cause a lock for another month. Without it, short secrets could be found within weeks. */
  mostInMonth?: number;
}

interface Tries {
  /** The times of wrong answers in the last month. */
  times: readonly number[];
  /** The number of locks in a row, with less than a day between them. */
  locks: number;
  lockedUntil: number;
}

/** By member number, because people who haven't signed in share one memory, and mustn't lock each other out. */
const everybodys = () => memoryOf({ userId: 'tries' }).get('tries', () => new Map<string, Tries>());

/** For how many minutes nobody can prove that they are this person. 0 if there is no lock. */
export const minutesLocked = ({ memberNumber }: Person) =>
  Math.ceil(Math.max((everybodys().get(memberNumber)?.lockedUntil ?? 0) - Date.now(), 0) / MINUTE);

/**
 * Counts an answer that only this person should know. Each lock is twice as long as the last one, because four digits
 * could otherwise be found within days. A wrong answer during a lock counts as one right after it.
 */
export function countTry(
  { memberNumber, most = MOST_WRONG_TRIES, mostInMonth = Number.POSITIVE_INFINITY }: Person,
  isRight: boolean,
) {
  if (isRight) return void everybodys().delete(memberNumber);
  const before = everybodys().get(memberNumber) ?? { times: [], locks: 0, lockedUntil: 0 };
  const now = Math.max(Date.now(), before.lockedUntil);
  const times = [...before.times.filter(time => time > now - MONTH), now];
  // Only counts the last day, because on a network with many people, somebody makes a mistake each day.
  const lately = times.filter(time => time >= Math.max(now - DAY, before.lockedUntil));
  const locks = before.lockedUntil > now - DAY ? before.locks : 0;
  const isLocked = lately.length >= most;
  const nextLock = isLocked ? Math.min(FIRST_LOCK * 2 ** locks, LONGEST_LOCK) : 0;
  const lock = times.length >= mostInMonth ? MONTH : nextLock;
  everybodys().set(memberNumber, {
    times,
    locks: isLocked ? locks + 1 : locks,
    // Strangers could otherwise add up locks.
    lockedUntil: lock ? Math.min(now + lock, Date.now() + Math.max(lock, LONGEST_LOCK)) : before.lockedUntil,
  });
}

/** Wrong codes of somebody who has forgotten their password, or opens an account. */
export const codeOf = ({ memberNumber }: Person): Person => ({
  memberNumber: `code of ${memberNumber}`,
  mostInMonth: 5,
});

/** Their wrong answers to security questions, and wrong addresses. */
export const answersOf = ({ memberNumber }: Person): Person => ({
  memberNumber: `answers of ${memberNumber}`,
  mostInMonth: 15,
});

/** Wrong passwords from everywhere, or only those from one network where the member has signed in before. */
export const passwordOf = ({ memberNumber }: Person, from: string): Person => ({
  memberNumber: `password of ${memberNumber} from ${from}`,
});
