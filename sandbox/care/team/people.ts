import type { Asking } from '../../answering';
import { openDelegation, openPlan } from '../../members/openPlan';
import { peopleOn } from '../../members/relationshipList';

const relationshipsFor = (asking: Asking) => peopleOn(openPlan(asking)?.contract.contractNumber ?? '');

/** The member, or the person that they act for. Partners aren't the first on their plan. */
export function selfNumber(asking: Asking): string {
  const owner = openDelegation(asking)?.person.firstName ?? asking.member.firstName;
  return relationshipsFor(asking).find(({ firstName }) => firstName === owner)?.personNo ?? '01';
}

/** Everybody on the plan that is open. */
export const peopleFor = (asking: Asking) =>
  relationshipsFor(asking).map(person => ({ ...person, isSelf: person.personNo === selfNumber(asking) }));
