import type { DemoMember } from '../members/members';
import { onFile, type Way } from '../post/post';
import { keepCounting, whatCounts } from './whatCounts';

/** Where a code goes that lets somebody in. */
export const provenPlace = (member: DemoMember, way: Way) => whatCounts(member, way, onFile[way](member));

/** To be called before each change of an address or number. */
export const keepPlace = (member: DemoMember, way: Way) => keepCounting(member, way, onFile[way](member));
