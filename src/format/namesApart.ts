import { formatDate } from './formatDate';
import { fullName, type Named, shortName } from './people';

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
