import type { FamilyMember } from '../../src/services/member/account';
import type { Asking } from '../answering';
import { peopleFor } from '../care/team/people';

/** The other people on the open plan, with their numbers in it. */
export const familyFor = (asking: Asking): FamilyMember[] =>
  peopleFor(asking)
    .filter(({ isSelf }) => !isSelf)
    .map(({ personNo = '', firstName, lastName }) => ({ personNo, firstName, lastName }));
