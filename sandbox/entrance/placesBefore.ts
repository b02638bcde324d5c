import { emailOf } from '../account/books';
import type { DemoMember } from '../members/members';
import { onFile, type Way } from '../post/post';
import { changeWhatCounts, whatCounts } from './whatCounts';

/** Where a code goes that lets somebody in. */
export const provenPlace = (member: DemoMember, way: Way) => whatCounts(member, way, onFile[way](member));

/** To whom the plan writes on paper. */
export const getsLetters = ({ plans }: DemoMember) => plans.some(({ flags }) => flags.isPHI === true);

/**
 * For a week after a member has named another mailbox, neither lets anybody in: somebody else may read the old one, which is
 * why many change it, and a stranger on an open phone may have named the new one.
 */
export const getsCodesByLetter = (member: DemoMember) =>
  getsLetters(member) || provenPlace(member, 'email') !== emailOf(member);

/** Changes an address or a number. */
export const changePlace = (member: DemoMember, way: Way, change: () => void) =>
  changeWhatCounts(member, way, () => onFile[way](member), change);
