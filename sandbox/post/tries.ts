import { memoryOf } from '../memory';

const MOST_WRONG_TRIES = 5;
const MINUTE = 60_000;
const LOCKED_FOR = 15 * MINUTE;

/** Somebody whom the plan doesn't know is locked as others are, or strangers could tell who is a member. */
type Person = { memberNumber: string };

interface Tries {
  wrong: number;
  lockedUntil: number;
}

/** By member number: all strangers share one memory, and one of them must not lock out the others. */
const everybodys = () => memoryOf({ userId: 'tries' }).get('tries', () => new Map<string, Tries>());

/** For how many minutes nobody can prove to be this person; 0 when anybody may try. */
export const minutesLocked = ({ memberNumber }: Person) =>
  Math.ceil(Math.max((everybodys().get(memberNumber)?.lockedUntil ?? 0) - Date.now(), 0) / MINUTE);

/** Counts an answer that only this person could have given right. */
export function countTry({ memberNumber }: Person, isRight: boolean) {
  const wrong = isRight ? 0 : (everybodys().get(memberNumber)?.wrong ?? 0) + 1;
  const isLocked = wrong >= MOST_WRONG_TRIES;
  everybodys().set(memberNumber, {
    wrong: isLocked ? 0 : wrong,
    lockedUntil: isLocked ? Date.now() + LOCKED_FOR : 0,
  });
}
