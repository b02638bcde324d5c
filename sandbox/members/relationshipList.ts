import type { Relationship, RelationshipList } from '../../src/services/member/benefits';
import { households, type Person } from './claims/households';
import { day, isoDay } from './days';
import { members } from './members';

/** Members with a plan of their own have a birthday. For all others, it is calculated from their age. */
function bornOn(contract: string, { firstName, age = 0 }: Person) {
  const member = members.find(
    ({ firstName: name, plans }) =>
      name === firstName && plans.some(plan => plan.contract.contractNumber === contract),
  );
  return member ? isoDay(member.birthDate) : day({ years: -age, months: -5 });
}

/** Everybody on a plan, starting with its owner. */
export const peopleOn = (contract: string): (Relationship & Pick<Person, 'sex'>)[] =>
  (households[contract]?.people ?? []).map((person, position) => {
    const dob = bornOn(contract, person);
    return {
      firstName: person.firstName,
      lastName: person.lastName,
      sex: person.sex,
      relationship: ['SELF', 'SPOUSE'][position] ?? 'CHILD',
      personNo: String(position + 1).padStart(2, '0'),
      dob,
      isUnder18: dob > day({ years: -18 }),
    };
  });

export const fullName = ({ firstName, lastName }: Pick<Relationship, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`;

/** Lists people, and says whether to show the family's totals too. */
export const relationshipList = (relationships: Relationship[], isWholeFamily = true): RelationshipList => ({
  relationships,
  rules: { displayFamilyTab: isWholeFamily && relationships.length > 1, displayDEDIndv: true },
});
