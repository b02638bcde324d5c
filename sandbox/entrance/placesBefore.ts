import type { DemoMember } from '../members/members';
import { onFile, type Way } from '../post/post';
import { changeWhatCounts, whatCounts } from './whatCounts';

/** Where a code goes that lets somebody in. */
export const provenPlace = (member: DemoMember, way: Way) => whatCounts(member, way, onFile[way](member));

/** Changes an address or a number. */
export const changePlace = (member: DemoMember, way: Way, change: () => void) =>
  changeWhatCounts(member, way, () => onFile[way](member), change);
