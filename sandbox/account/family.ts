import type { FamilyMember } from '../../src/services/member/account';
import type { Asking } from '../answering';
import { ownerOf } from '../members/openPlan';
import { peopleSeen } from '../members/peopleSeen';

/** The others on the open plan, by their numbers in it. */
export const familyFor = (asking: Asking): FamilyMember[] =>
  peopleSeen(asking)
    .filter(({ firstName }) => firstName !== ownerOf(asking).firstName)
    .map(({ personNo = '', firstName, lastName }) => ({ personNo, firstName, lastName }));
