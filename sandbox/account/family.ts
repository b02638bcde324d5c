import type { FamilyMember } from '../../src/services/member/account';
import type { Asking } from '../answering';
import { openPlan, ownerOf } from '../members/openPlan';
import { peopleOn } from '../members/relationshipList';

/** The others on the open plan, by their numbers in it. */
export const familyFor = (asking: Asking): FamilyMember[] =>
  peopleOn(openPlan(asking)?.contract.contractNumber ?? '')
    .filter(({ firstName }) => firstName !== ownerOf(asking).firstName)
    .map(({ personNo = '', firstName, lastName }) => ({ personNo, firstName, lastName }));
