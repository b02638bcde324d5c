import { emailOf } from '../account/books';
import type { DemoMember } from '../members/members';
import { onFile, type Way } from '../post/post';
import { changeWhatCounts, hasStood, whatCounts } from './whatCounts';

/** Where a code goes that lets somebody in. */
export const provenPlace = (member: DemoMember, way: Way) => whatCounts(member, way, onFile[way](member));

/** To whom the plan writes on paper. */
export const getsLetters = ({ plans }: DemoMember) => plans.some(({ flags }) => flags.isPHI === true);

export interface Place {
  way: 'letter' | 'email';
  to: string;
}

/**
 * Where somebody proves who they are. For a week after a member has named another mailbox that is neither of the two: others
 * may read the old one, which is why many change it, and a stranger on an open phone may have named the new one. Then it is
 * their home, unless that is new as well.
 */
export function placeOfProof(member: DemoMember): Place | undefined {
  const [email, home] = [provenPlace(member, 'email'), provenPlace(member, 'letter')];
  const isEmailNew = email !== emailOf(member);
  if (getsLetters(member) || (isEmailNew && hasStood(member, 'letter'))) return { way: 'letter', to: home };
  return email && !isEmailNew ? { way: 'email', to: email } : undefined;
}

/** Changes an address or a number. */
export const changePlace = (member: DemoMember, way: Way, change: () => void) =>
  changeWhatCounts(member, way, () => onFile[way](member), change);
