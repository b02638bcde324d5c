import type { Dependent, Dependents } from '../../src/services/member/account';
import type { Asking } from '../answering';
import { households, type Person } from '../members/claims/households';
import { day } from '../members/days';
import { openPlan, ownerOf, planMemory } from '../members/openPlan';

/** Who has an account already, by first name. */
const REGISTERED = ['Ben'];
const ADULT = 18;

const dependentOf = (person: Person, position: number): Dependent => {
  const { firstName, lastName, age = 0 } = person;
  const isRegistered = REGISTERED.includes(firstName);
  return {
    relPartyId: `D${position}`,
    firstName,
    lastName,
    relationship: age < 26 ? 'CHILD' : 'SPOUSE',
    dob: day({ years: -age, days: -100 }),
    emailAddress: isRegistered ? `${firstName.toLowerCase()}@example.com` : undefined,
    isRegistered,
    isUnder18: age < ADULT,
  };
};

/** The others on the open plan. The one whose contract it is comes first in a household, and is nobody's dependent. */
function firstDependents(asking: Asking): Dependent[] {
  const { people = [] } = households[openPlan(asking)?.contract.contractNumber ?? ''] ?? {};
  const { firstName } = ownerOf(asking);
  return people
    .slice(1)
    .filter(person => person.firstName !== firstName)
    .map(dependentOf);
}

export const dependentsFor = (asking: Asking): Dependent[] =>
  planMemory(asking).get('dependents', () => firstDependents(asking));

export function groupsFor(asking: Asking): Dependents {
  const dependents = dependentsFor(asking);
  const having = (isRegistered: boolean) =>
    dependents.filter(dependent => (dependent.isRegistered === true) === isRegistered);
  return { created: having(true), notCreated: having(false) };
}
