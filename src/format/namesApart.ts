import { formatDate } from './formatDate';
import { fullName, type Named, shortName } from './people';

/** Replaces labels that occur more than once by longer ones. */
const apart = (labels: readonly string[], longer: (place: number, label: string) => string | undefined) =>
  labels.map((label, place) =>
    labels.indexOf(label) === labels.lastIndexOf(label) ? label : longer(place, label) || label,
  );

/** Numbers labels that are still equal: "Ben (1)", "Ben (2)". */
const counted = (labels: readonly string[]) =>
  apart(labels, (place, label) => {
    const count = labels.slice(0, place + 1).filter(other => other === label).length;
    return `${label} (${count})`;
  });

/**
 * Distinct labels for things that belong to several people: the first name, if necessary the full name, and
 * then what `differs`.
 */
export function labelsApart(
  people: readonly Named[],
  differs: (place: number, name: string) => string | undefined,
): string[] {
  const short = people.map(shortName);
  const full = apart(short, place => fullName(people[place]));
  return counted(apart(full, place => differs(place, short[place] ?? '')));
}

/** The same for people: a father and son with the same name become "Ben (1972)" and "Ben (2004)". */
export const namesApart = (people: readonly Named[]) =>
  labelsApart(people, (place, name) => {
    const year = formatDate(people[place]?.dob, 'yyyy');
    return year ? `${name} (${year})` : undefined;
  });
