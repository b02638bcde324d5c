import type { DemoMember } from '../members/members';
import { onFile, type Way } from '../post/post';
import { changeWhatCounts, whatCounts } from './whatCounts';

/** Where a member was reached before a change that is too new to count. */
export const provenPlace = (member: DemoMember, way: Way) => whatCounts(member, way, onFile[way](member));

/** To whom the plan writes on paper. */
export const getsLetters = ({ plans }: DemoMember) => plans.some(({ flags }) => flags.isPHI === true);

export interface Place {
  way: 'letter' | 'email';
  to: string;
}

/**
 * Where somebody proves who they are. For a week after a change it is nowhere: others may read mail at the old place, which is
 * why many leave it, and a stranger on an open phone may have named the new one.
 */
export function placeOfProof(member: DemoMember): Place | undefined {
  const way = getsLetters(member) ? 'letter' : 'email';
  const to = onFile[way](member);
  return to && to === provenPlace(member, way) ? { way, to } : undefined;
}

/** Changes an address or a number. */
export const changePlace = (member: DemoMember, way: Way, change: () => void) =>
  changeWhatCounts(member, way, () => onFile[way](member), change);
