import { type Asking, refuse } from '../answering';
import { isoDay } from './days';
import { contractOf, openDelegation, ownerOf } from './openPlan';
import { peopleOn, relationshipList } from './relationshipList';

const everybody = (asking: Asking) => peopleOn(contractOf(asking));

/** Helpers see the person whom they help and the children, because no other adult on the plan has agreed to it. */
export const peopleHelped = (asking: Asking, helped = ownerOf(asking).firstName) =>
  everybody(asking).filter(({ firstName, isUnder18 }) => isUnder18 || firstName === helped);

/** The people on the open plan whose data the asking person may see. */
export function peopleSeen(asking: Asking) {
  const helped = openDelegation(asking)?.person.firstName;
  return helped ? peopleHelped(asking, helped) : everybody(asking);
}

/** If not, the family's totals must be hidden too, because they would reveal the costs of the others. */
export const seesEverybody = (asking: Asking) => peopleSeen(asking).length === everybody(asking).length;

export const relationshipsFor = (asking: Asking) =>
  relationshipList(peopleSeen(asking), seesEverybody(asking));

export function sees(asking: Asking): (firstName?: string) => boolean {
  const names = new Set(peopleSeen(asking).map(({ firstName }) => firstName));
  return (firstName = '') => names.has(firstName);
}

interface Named {
  contractId: string;
  firstName: string;
  lastName?: string;
  dob?: string;
}

/** Offices and nurses go by the names in a request, so these must belong to somebody whom the asking person may see. */
export function checkPerson(asking: Asking, { contractId, firstName, lastName, dob }: Named) {
  const isSeen = peopleSeen(asking).some(
    person =>
      person.firstName === firstName &&
      (!lastName || person.lastName === lastName) &&
      (!dob || person.dob === isoDay(dob)),
  );
  if (!isSeen || contractId !== contractOf(asking))
    throw refuse(403, 'This person has not asked for your help');
}

/** The number of the person in a request. Without one, it is the whole family or, for helpers, whom they help. */
export function personSeen(asking: Asking, personNumber = '') {
  if (seesEverybody(asking)) return personNumber;
  const seen = peopleSeen(asking);
  const helped = openDelegation(asking)?.person.firstName;
  const found = seen.find(({ personNo, firstName }) =>
    personNumber ? Number(personNo) === Number(personNumber) : firstName === helped,
  );
  if (!found) throw refuse(451, 'This person has not asked for your help');
  return found.personNo ?? '';
}
