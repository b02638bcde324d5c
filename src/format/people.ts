/** Somebody, as far as a record knows them. */
export interface Named {
  firstName?: string | null;
  middleName?: string | null;
  lastName?: string | null;
  /** "YYYY-MM-DD" */
  dob?: string | null;
}

/** "Ada Lovelace" */
export const fullName = (person?: Named) =>
  [person?.firstName, person?.middleName, person?.lastName]
    .map(name => name?.trim())
    .filter(Boolean)
    .join(' ');

/** What people are called: "Ada". Not everybody has a first name. */
export const shortName = (person?: Named) => person?.firstName?.trim() || person?.lastName?.trim() || '';

/** Where somebody stands on another list; -1 for nowhere. Where a name repeats, the birthday tells, or the full name. */
export function placeAmong(people: readonly Named[], whom?: Named): number {
  const isSame = (nameOf: (person?: Named) => string, one: Named) =>
    nameOf(one).toLowerCase() === nameOf(whom).toLowerCase();
  const called = people.filter(person => shortName(person) && isSame(shortName, person));
  const found =
    called.find(({ dob }) => dob && dob === whom?.dob) ??
    called.find(person => isSame(fullName, person)) ??
    called[0];
  return found ? people.indexOf(found) : -1;
}
