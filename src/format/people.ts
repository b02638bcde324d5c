/** A person, with whatever a record has about them. */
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

/** The name to use for somebody: "Ada". Not everybody has a first name. */
export const shortName = (person?: Named) => person?.firstName?.trim() || person?.lastName?.trim() || '';

/** The index of a person in another list, or -1. For equal names, the birthday or the full name decides. */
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
