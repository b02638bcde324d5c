import { memoryOf } from '../memory';

const MINUTE = 60_000;
const LOCK = 15 * MINUTE;

/** For whom wrong answers are counted: a member, or another text for what is counted separately. */
export interface Person {
  memberNumber: string;
  /** How many wrong answers cause a lock. */
  most?: number;
}

interface Tries {
  wrong: number;
  lockedUntil: number;
}

/** By member number, because people who haven't signed in share one memory. */
const everybodys = () => memoryOf({ userId: 'tries' }).get('tries', () => new Map<string, Tries>());

/** 0 if there is no lock. */
export const minutesLocked = ({ memberNumber }: Person) =>
  Math.ceil(Math.max((everybodys().get(memberNumber)?.lockedUntil ?? 0) - Date.now(), 0) / MINUTE);

/**
 * Counts an answer that only this person should know, and returns for how many minutes they are locked now. During a lock,
 * nothing counts, not even the right answer.
 */
export function countTry(person: Person, isRight: boolean) {
  const { memberNumber, most = 5 } = person;
  if (minutesLocked(person)) return minutesLocked(person);
  const wrong = isRight ? 0 : (everybodys().get(memberNumber)?.wrong ?? 0) + 1;
  const isLocked = wrong >= most;
  everybodys().set(memberNumber, {
    wrong: isLocked ? 0 : wrong,
    lockedUntil: isLocked ? Date.now() + LOCK : 0,
  });
  return minutesLocked(person);
}

export const endLock = ({ memberNumber }: Person) => everybodys().delete(memberNumber);

/** Counted apart, so that members who have forgotten their password can still get a new one. */
export const passwordOf = ({ memberNumber }: Person): Person => ({
  memberNumber: `password of ${memberNumber}`,
});
