import type { Asking } from '../../answering';
import { openDelegation } from '../../members/openPlan';
import { peopleSeen } from '../../members/peopleSeen';

/** The number of the member, or of the person whom they help. Members aren't always the first on their plan. */
export function selfNumber(asking: Asking): string {
  const owner = openDelegation(asking)?.person.firstName ?? asking.member.firstName;
  return peopleSeen(asking).find(({ firstName }) => firstName === owner)?.personNo ?? '01';
}

/** The people on the open plan whom the member may see. `isSelf` marks the member, or the person whom they help. */
export const peopleFor = (asking: Asking) =>
  peopleSeen(asking).map(person => ({ ...person, isSelf: person.personNo === selfNumber(asking) }));
