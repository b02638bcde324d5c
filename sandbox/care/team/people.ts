import type { Asking } from '../../answering';
import { openDelegation } from '../../members/openPlan';
import { peopleSeen } from '../../members/peopleSeen';

/** The member, or the person that they act for. Partners aren't the first on their plan. */
export function selfNumber(asking: Asking): string {
  const owner = openDelegation(asking)?.person.firstName ?? asking.member.firstName;
  return peopleSeen(asking).find(({ firstName }) => firstName === owner)?.personNo ?? '01';
}

/** Those on the open plan whom the asking person looks after, at first themselves. */
export const peopleFor = (asking: Asking) =>
  peopleSeen(asking).map(person => ({ ...person, isSelf: person.personNo === selfNumber(asking) }));
