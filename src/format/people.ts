import { formatDate } from './formatDate';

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

/** Says more where one label stands for several. */
const apart = (labels: readonly string[], longer: (place: number, label: string) => string | undefined) =>
  labels.map((label, place) =>
    labels.indexOf(label) === labels.lastIndexOf(label) ? label : longer(place, label) || label,
  );

/** Counts what still reads the same: "Ben (1)", "Ben (2)". */
const counted = (labels: readonly string[]) =>
  apart(labels, (place, label) => {
    const count = labels.slice(0, place + 1).filter(other => other === label).length;
    return `${label} (${count})`;
  });

/**
 * What tells things of several people apart, in a choice among them: the short name, and where that isn't enough the full
 * name, then what `differs`.
 */
export function labelsApart(
  people: readonly Named[],
  differs: (place: number, name: string) => string | undefined,
): string[] {
  const short = people.map(shortName);
  const full = apart(short, place => fullName(people[place]));
  return counted(apart(full, place => differs(place, short[place] ?? '')));
}

/** The same for people themselves: a father and a son of one name are "Ben (1972)" and "Ben (2004)". */
export const namesApart = (people: readonly Named[]) =>
  labelsApart(people, (place, name) => {
    const year = formatDate(people[place]?.dob, 'yyyy');
    return year ? `${name} (${year})` : undefined;
  });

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
