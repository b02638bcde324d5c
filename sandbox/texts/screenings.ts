import type { Guideline } from '../../src/texts/careWellness';

type Who = Pick<Guideline, 'from' | 'to' | 'sex'>;
type Words = Pick<Guideline, 'description' | 'descriptionTwo'>;

/** Who should have which check-up, as doctors recommend it. Check each fall whether the ages are still right. */
const screenings = {
  childVisit: { to: 17 },
  wellness: { from: 18 },
  breast: { from: 40, to: 74, sex: 'Female' },
  cervix: { from: 21, to: 65, sex: 'Female' },
  colon: { from: 45, to: 75 },
  blood: { from: 35, to: 70 },
  vaccines: { from: 65, to: 74 },
  /** Includes the vaccine against RSV. */
  laterVaccines: { from: 75 },
  bones: { from: 65, sex: 'Female' },
} as const satisfies Record<string, Who>;

/** The same for members of Medicare. */
const medicareScreenings = {
  wellness: {},
  vaccines: { to: 74 },
  /** Includes the vaccine against RSV. */
  laterVaccines: { from: 75 },
  colon: { to: 75 },
  breast: { to: 74, sex: 'Female' },
  bones: { from: 65, sex: 'Female' },
} as const satisfies Record<string, Who>;

const inWordsOf =
  <Name extends string>(table: Readonly<Record<Name, Who>>) =>
  (words: Readonly<Record<Name, Words>>): Guideline[] =>
    (Object.keys(table) as Name[]).map(name => ({ ...table[name], ...words[name] }));

export const screeningsIn = inWordsOf(screenings);
export const medicareScreeningsIn = inWordsOf(medicareScreenings);
