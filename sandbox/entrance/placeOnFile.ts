import type { DemoMember } from '../members/members';
import { onFile, type Way } from '../post/post';
import { giveUp } from './givenUp';

/** Whether the plan writes to somebody on paper. */
export const getsLetters = ({ plans }: DemoMember) => plans.some(({ flags }) => flags.isPHI === true);

export interface Place {
  way: 'letter' | 'email';
  to: string;
}

/** Where somebody gets their codes. */
export function placeOnFile(member: DemoMember): Place | undefined {
  const way = getsLetters(member) ? 'letter' : 'email';
  const to = onFile[way](member);
  return to ? { way, to } : undefined;
}

/** Changes an address or a number. */
export const changePlace = (member: DemoMember, way: Way, change: () => void) =>
  giveUp(member, way, () => onFile[way](member), change);
