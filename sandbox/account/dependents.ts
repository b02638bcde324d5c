import type { Dependent, Dependents } from '../../src/services/member/account';
import type { Asking } from '../answering';
import { contractOf, ownerOf, planMemory } from '../members/openPlan';
import { sees } from '../members/peopleSeen';
import { peopleOn } from '../members/relationshipList';
import { emailOfPerson } from './books';

/** The first names of those who already have an account. */
const REGISTERED = ['Ben'];

/** The others on the open plan, without its owner, who is nobody's dependent. */
function firstDependents(asking: Asking): Dependent[] {
  const { firstName: owner } = ownerOf(asking);
  return peopleOn(contractOf(asking))
    .filter(({ firstName, relationship }) => relationship !== 'SELF' && firstName !== owner)
    .map(({ firstName, lastName, relationship, dob, isUnder18 }, position) => {
      const isRegistered = REGISTERED.includes(firstName);
      return {
        relPartyId: `D${position}`,
        firstName,
        lastName,
        relationship,
        dob,
        isUnder18,
        emailAddress: isRegistered ? emailOfPerson({ firstName, lastName }) : undefined,
        isRegistered,
      };
    });
}

export function dependentsFor(asking: Asking): Dependent[] {
  const isSeen = sees(asking);
  return planMemory(asking)
    .get('dependents', () => firstDependents(asking))
    .filter(({ firstName }) => isSeen(firstName));
}

export function groupsFor(asking: Asking): Dependents {
  const dependents = dependentsFor(asking);
  const having = (isRegistered: boolean) =>
    dependents.filter(dependent => (dependent.isRegistered === true) === isRegistered);
  return { created: having(true), notCreated: having(false) };
}
