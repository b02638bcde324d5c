/*
 * Builds the doctors and other people who give care, as records of the same type as the
 * facilities. `COUNTS` is spread out into one specialty code per person, and the position in that
 * list becomes the index from which `carePerson` derives the person's details. The facilities must
 * exist first, because many people take their office and group from a practice there. The doctors
 * known to the demo members and those beyond the state line use the same builder, and then replace
 * some of its values.
 */
import { pick, rowsOf } from '../table';
import { addressBeyondStateLine } from '../town/plan';
import { facilities, facilityNamed } from './facilities';
import { type Person, personAt } from './names';
import { networks, networksAt, pricesAt } from './networks';
import { officesFrom, phoneAt } from './offices';
import { type CareProvider, type Hours, mainSpecialty, type Patients } from './provider';
import { type Specialty, specialty } from './specialties';

/** How many doctors there are of each specialty. */
const COUNTS = rowsOf(`
  008 | 28
  011 | 18
  038 | 18
  P04 | 5
  003 | 5
  006 | 12
  007 | 9
  004 | 6
  E03 | 6
  010 | 8
  002 | 8
  016 | 13
  H01 | 4
  I01 | 3
  014 | 5
  015 | 7
  Z06 | 3
  018 | 7
  019 | 7
  020 | 13
  P29 | 4
  P01 | 3
  048 | 6
  025 | 4
  024 | 5
  R01 | 4
  S01 | 4
  034 | 5
  V01 | 3
  028 | 3
  G04 | 2
  041 | 8
  026 | 14
  027 | 4
  029 | 4
  035 | 7
  A03 | 4
  032 | 5
  044 | 4
  042 | 3
  P02 | 8
  062 | 10
  064 | 14
  065 | 6
  C02 | 3
  D01 | 14
  D02 | 4
  D03 | 3
  D04 | 3
  D05 | 2
`);

/**
 * For these codes the title is an empty text, which is filtered out of the full name so that it
 * doesn't begin with a space.
 */
const WITHOUT_TITLE = new Set(['026', '027', '029', 'A03', '032', '044', '042', '064', '065']);
/**
 * Decides the patients' ages and also the hospital: the children's hospital takes the place of one
 * from `HOSPITALS`.
 */
const FOR_CHILDREN = new Set(['038', 'C02', 'D04']);
const FOR_ADULTS = new Set(['P04', '034', 'P29']);

/** The second specialty that every sixth of them has. */
const FURTHER: Readonly<Record<string, string>> = {
  '008': 'P04',
  '011': '006',
  '020': 'S01',
  '015': '028',
  '018': 'H01',
  P02: '065',
  '062': '064',
  '026': 'S01',
};

/**
 * Plain names that nothing looks up, unlike `harbor` below. They have to be kept the same as the
 * names in `facilities.ts` by hand.
 */
const HOSPITALS = [
  'Linden General Hospital',
  'Harbor Medical Center',
  'Calvera University Hospital',
  'Heron Bay Community Hospital',
];
const CHILDREN_S_HOSPITAL =
  'Saint Marguerite Children’s Hospital and Rehabilitation Center of Northern Calvera';

/**
 * Repeated values are weights: six of nine people get 'OP'.
 */
const PATIENTS: readonly Patients[] = ['OP', 'OP', 'OP', 'EX', 'OP', 'OP', 'FM', 'OP', 'CL'];
const HOURS: readonly Hours[] = ['day', 'evening', 'day', 'weekend', 'day', 'unknown'];

/** The network's practices with this specialty. */
const practices = (code: string) =>
  facilities.filter(provider => mainSpecialty(provider).code === code && provider.networks.length > 0);

/**
 * Starts far above the offices that the facilities use. One call may take no office, one or two,
 * so the order in which people are built decides their addresses.
 */
const newOffice = officesFrom(1000);

/**
 * Somebody in a practice shares one of its offices and leaves the counter alone. Every fifth
 * person also has a second office of their own.
 */
function officesOf(index: number, practice?: CareProvider): CareProvider['offices'] {
  const office = practice ? pick(practice.offices, index) : newOffice();
  return index % 5 === 4 ? [office, newOffice()] : [office];
}

function agesOf({ code }: Specialty): CareProvider['ages'] {
  if (FOR_CHILDREN.has(code)) return 'children';
  return FOR_ADULTS.has(code) ? 'adults' : 'all';
}

function specialtiesOf(code: string, index: number): CareProvider['specialties'] {
  // Needs both the right index and an entry in `FURTHER`. A family doctor (008) with index 5 also
  // gets P04, while a code without an entry keeps one specialty.
  const further = index % 6 === 5 && FURTHER[code];
  return further ? [specialty(code), specialty(further)] : [specialty(code)];
}

/** Two out of three work in a practice with their specialty, if the town has one. */
const practiceOf = (code: string, index: number) => {
  // Practices without a network are left out, so nobody's group is a place beyond the state line.
  const found = practices(code);
  return found.length > 0 && index % 3 !== 2 ? pick(found, index) : undefined;
};

function carePerson(code: string, index: number, { first, last, gender, languages, tone }: Person) {
  const kind = specialty(code);
  const title = WITHOUT_TITLE.has(code) ? '' : 'Dr.';
  // Looked up once, so that the offices and the group's name come from the same practice.
  const practice = practiceOf(code, index);
  const treatsInHospital = kind.care === 'specialist' || kind.category === '01';
  // Where two rules meet, the first wins: with index 6, someone in category '12' sees patients by
  // video only, and anyone else also by video. Years of graduation run from 1982 to 2019.
  const provider: CareProvider = {
    key: String(2001 + index),
    name: [title, first, last].filter(Boolean).join(' '),
    person: { title, first, middle: index % 9 === 4 ? 'J.' : undefined, last, gender, tone },
    specialties: specialtiesOf(code, index),
    offices: officesOf(index, practice),
    languages: ['ENG', ...languages],
    staffLanguages: ['ENG', 'SPA'],
    networks: networksAt(index, kind),
    isPreferred: index % 4 === 1,
    patients: pick(PATIENTS, index),
    hours: pick(HOURS, index),
    ages: agesOf(kind),
    group: practice?.name,
    hospitals: treatsInHospital
      ? [agesOf(kind) === 'children' ? CHILDREN_S_HOSPITAL : pick(HOSPITALS, index)]
      : [],
    video: kind.category === '12' && index % 3 === 0 ? 'only' : index % 4 === 2 ? 'also' : undefined,
    programs: [...(index % 5 === 1 ? ['quality'] : []), ...(index % 8 === 3 ? ['ele'] : [])],
    graduated: index % 14 === 13 ? undefined : 1982 + ((index * 11) % 38),
    isCertified: index % 10 !== 9,
    isAccessible: index % 6 !== 5,
    booksOnline: index % 3 === 1,
    priceLevel: pricesAt(index),
    photo: index % 3 === 2 ? undefined : 'shown',
    reviews: index % 7 === 6 ? 0 : 3 + ((index * 17) % 45),
  };
  return provider;
}

/**
 * The index counts through the whole list: 008 takes 0 to 27 and 011 takes 28 to 45. A higher
 * count for one specialty gives everybody after it another name, key and set of details.
 */
const others = COUNTS.flatMap(([code = '', count]) => Array.from({ length: Number(count) }, () => code)).map(
  (code, index) => carePerson(code, index, personAt(index)),
);

const woman = (first: string, last: string, tone: number, ...languages: string[]): Person => ({
  first,
  last,
  gender: 'F',
  languages,
  tone,
});

/**
 * Must be spread after `carePerson`, so that these doctors stay in the network whatever their
 * index says. The dentist then replaces the networks once more.
 */
const inNetwork = { networks: [networks.hmo, networks.ppo], patients: 'OP', priceLevel: 1 } as const;
const harbor = facilityNamed('Harbor Family Practice');

/** Doctors whom the demo members know, from their claims or as their own doctors. */
const known: readonly CareProvider[] = [
  { ...carePerson('007', 901, woman('Ruth', 'Okafor', 4, 'IBO')), ...inNetwork, reviews: 41 },
  {
    ...carePerson('D01', 902, woman('Amara', 'Lindqvist', 3)),
    ...inNetwork,
    networks: [networks.dental],
    reviews: 28,
  },
  {
    ...carePerson('008', 903, woman('Nadia', 'Brandt', 1, 'SPA')),
    ...inNetwork,
    group: harbor.name,
    offices: harbor.offices,
    booksOnline: true,
    hours: 'weekend',
    reviews: 57,
  },
  { ...carePerson('038', 907, woman('Lucía', 'Ferrer', 1, 'SPA')), ...inNetwork, reviews: 33 },
  { ...carePerson('008', 904, woman('Clara', 'Winslow', 0)), ...inNetwork, joinsIn: 30, reviews: 0 },
  {
    ...carePerson('011', 905, woman('Odile', 'Marchetti', 1, 'FRE')),
    ...inNetwork,
    leavesIn: 45,
    booksOnline: true,
    confirmsByHand: true,
    hours: 'day',
    photo: 'gone',
    reviews: 12,
  },
];

/**
 * People from index 400 on aren't among `others`, which ends at 347. `carePerson` still gives each
 * one an office from town, and the address beyond the state line replaces it.
 */
const beyond = ['008', '006', '020', '007', '016', '026', '064', '038', 'D01', '011'].map(
  (code, index): CareProvider => ({
    ...carePerson(code, 950 + index, personAt(400 + index)),
    offices: [
      { key: String(9101 + index), place: addressBeyondStateLine(index), phone: phoneAt(700 + index) },
    ],
    networks: [],
    isPreferred: false,
    group: undefined,
    hospitals: ['Border Lake Hospital'],
  }),
);

export const people: readonly CareProvider[] = [...known, ...others, ...beyond];
