/*
 * Builds the places of care, such as hospitals, pharmacies and labs, as provider records when the
 * module loads. Rows written by hand, places named after their street and places beyond the state
 * line pass through `facility`, which derives what a row doesn't say from an index. The first two
 * kinds take offices from the shared counter `newOffice`, so the order of the statements decides
 * who gets which address. An added row or branch therefore moves the places that come after it to
 * other addresses.
 */
import { listOf, pick, rowsOf } from '../table';
import { addressBeyondStateLine } from '../town/plan';
import { networksAt, pricesAt } from './networks';
import { officeAround, officesFrom, phoneAt } from './offices';
import type { CareProvider, Hours, Office } from './provider';
import { specialty } from './specialties';

interface Row {
  code: string;
  name: string;
  hours: Hours;
  /** How many more places have this name. */
  branches: number;
  /** The street or the part of the town that is in the name. */
  place?: string;
}

/**
 * The word `day` has no entry here: a word that isn't found becomes 'day' when the table is read.
 * A new kind of opening hours therefore needs an entry, or its rows turn into daytime places
 * without any error.
 */
const HOURS: Readonly<Record<string, Hours>> = {
  always: 'always',
  evening: 'evening',
  weekend: 'weekend',
};

/** Kind | name | opening hours | branches | place. Some of them also appear in claims. */
const NAMED: readonly Row[] = rowsOf(`
  301 | Linden General Hospital | always | | Union Avenue
  301 | Saint Marguerite Children’s Hospital and Rehabilitation Center of Northern Calvera | always |
  301 | Harbor Medical Center | always | | 90012
  301 | Calvera University Hospital | always | 1
  301 | Heron Bay Community Hospital | always | | 90021
  303 | Linden General Hospital, Emergency Room | always | | Union Avenue
  303 | Harbor Medical Center, Emergency Room | always | | 90012
  303 | Heron Bay Community Hospital, Emergency Room | always | | 90021
  501 | Calvera Imaging Center | weekend | 3
  501 | Clear Picture Radiology | day | 1
  401 | Calvera Laboratories | weekend | 5
  401 | Lantern Street Lab | day | | Lantern Street
  700 | Linden Pharmacy | evening | 2
  700 | Market Square Pharmacy | always | | Market Street
  700 | Farmacia La Bahía | weekend | | 90012
  701 | Calvera Specialty Pharmacy | day |
  701 | Pharmacy - Infusion Drug Therapy | day |
  HD | Doorstep Pharmacy | always |
  041 | Optics "The Clear View", Inc. | weekend | 1
  026 | Clínica Ñandú, Fisioterapia | evening |
  026 | Moving Well Physical Therapy | evening | 2
  008 | Harbor Family Practice | evening | 1 | 90012
  008 | Zerozuz Care Center, Linden | weekend | 1
  008 | Orchard Hill Family Doctors | day | | 90014
  011 | Linden Internal Medicine Group | day |
  038 | Little Harbor Pediatrics | weekend | 1 | 90012
  006 | Linden Heart Group | day |
  020 | Calvera Bone and Joint | day | 1
  016 | Women’s Health of Linden | day |
  010 | Calvera Digestive Care | day |
  D01 | Old Town Dental | weekend | 1 | 90013
  304 | Harbor Surgery Center | day | | 90012
  304 | Eastfields Eye Surgery Center | day | | 90015
  305 | Riverside Rehabilitation | day | 1
  306 | Maple House | always |
  306 | Lighthouse Care Home | always |
  307 | Home Nurses of Linden | always |
  307 | Calvera Care at Home | always |
  308 | Linden Kidney Care | weekend | 1
  121 | Quiet Harbor | always |
  121 | Mill Green Day Program | day |
  122 | New Shore Recovery | always |
  122 | The Bridge Recovery Center | day | 1
  111 | Linden Urgent Care | weekend | 3
  111 | Heron Bay Urgent Care | weekend | | 90021
  216 | Linden Pharmacy Walk-in Clinic | weekend | 2
`).map(([code = '', name = '', hours = '', branches, place]) => ({
  code,
  name,
  hours: HOURS[hours] ?? 'day',
  branches: Number(branches ?? 0),
  place,
}));

/** Others are named after their street: kind | name | how many. */
const AFTER_STREETS = rowsOf(`
  700 | Pharmacy | 26
  111 | Urgent Care | 6
  401 | Lab | 9
  501 | Imaging | 7
  216 | Walk-in Clinic | 5
  305 | Rehabilitation | 4
  306 | Nursing Home | 6
  307 | Home Care | 4
  121 | Counseling Center | 5
  122 | Recovery House | 5
  304 | Surgery Center | 4
  041 | Optics | 4
`);

/**
 * Compared with a specialty's category, while the constant below is compared with a specialty's
 * code.
 */
const PHARMACIES = '07';
const EMERGENCY_ROOMS = '303';

/**
 * Drops the house number: '12 Market Street' becomes 'Market Street'. Text that doesn't start with
 * digits and a space stays as it is.
 */
const streetOf = (address: string) => address.replace(/^\d+ /, '');

/**
 * Counts up from 0, while the doctors' counter starts at 1000 and `officeAround` searches from
 * 1500. An office's key is its number plus one, so these ranges must stay apart for keys to be
 * unique.
 */
const newOffice = officesFrom(0);

const SPEAK = listOf('SPA, CHI, VIE, CRE, ASL, KOR, POR, RUS, HIN');

/**
 * The index sets the key and, by remainders, the details that vary. Index 6 gets key 7007, is
 * preferred because 6 % 3 is 0, and has 4 + 42 % 30 = 16 reviews; index 5 has none because 5 % 6
 * is 5. Two calls with the same index would give two places the same key.
 */
function facility(row: Row, index: number, offices: CareProvider['offices']): CareProvider {
  const kind = specialty(row.code);
  return {
    key: String(7001 + index),
    name: row.name,
    specialties: [kind],
    offices,
    languages: ['ENG'],
    staffLanguages: ['ENG', 'SPA', pick(SPEAK, index)],
    networks: networksAt(index, kind),
    isPreferred: index % 3 === 0,
    patients: 'OP',
    hours: row.hours,
    ages: row.name.includes('Child') || row.code === '038' ? 'children' : 'all',
    hospitals: [],
    programs: index % 4 === 0 ? ['quality'] : [],
    isCertified: true,
    isAccessible: index % 8 !== 7,
    booksOnline: index % 5 === 0 && kind.category !== PHARMACIES && kind.code !== EMERGENCY_ROOMS,
    priceLevel: pricesAt(index),
    reviews: index % 6 === 5 ? 0 : 4 + ((index * 7) % 30),
  };
}

/** Emergency rooms have the same address as their hospital. */
const turnOf = ({ name }: Row) => NAMED.findIndex(row => name.startsWith(row.name));

/** Places that are open at night must have a phone number. */
const withPhone = (office: Office): Office => ({
  ...office,
  phone: office.phone ?? phoneAt(Number(office.key)),
});

/**
 * A hospital and its emergency room get the same first office because `turnOf` finds the first row
 * whose name begins theirs. 'Harbor Medical Center, Emergency Room' finds the hospital in position
 * 2, and so does the hospital itself. The hospital's row must therefore come before that of its
 * emergency room.
 */
const officesOf = (row: Row): CareProvider['offices'] => {
  const first = row.place ? officeAround(row.place, turnOf(row)) : newOffice();
  // Branches come straight from the counter, so one may lack a phone number even if the first
  // office is open at all hours.
  return [
    row.hours === 'always' ? withPhone(first) : first,
    ...Array.from({ length: row.branches }, newOffice),
  ];
};

/**
 * The later `networks` replaces the one from `facility`. Index 0 avoids the exceptions in
 * `networksAt`, so a named place has both networks, or the dental one, and never an empty list.
 */
const named = NAMED.map((row, index) => ({
  ...facility(row, index, officesOf(row)),
  networks: networksAt(0, specialty(row.code)),
}));

/**
 * One entry for each office, still unmerged. The counter goes on from where the named places left
 * it.
 */
const alongStreets = AFTER_STREETS.flatMap(([code = '', title = '', count]) =>
  Array.from({ length: Number(count) }, newOffice).map(office => ({
    code,
    office,
    name: `${streetOf(office.place.addressLine1)} ${title}`,
  })),
);

/** Places of one kind in the same street are branches of one company. */
const afterStreets = [...new Set(alongStreets.map(({ name }) => name))].flatMap((name, index) => {
  // A name holds both the street and the kind, so places with equal names share a code and the
  // first one's code serves for the whole group. The entries that follow become its further
  // offices.
  const [first, ...more] = alongStreets.filter(place => place.name === name);
  if (!first) return [];
  const hours = pick<Hours>(['day', 'evening', 'weekend'], index);
  const offices: CareProvider['offices'] = [first.office, ...more.map(({ office }) => office)];
  return facility({ code: first.code, name, hours, branches: 0 }, named.length + index, offices);
});

/** Places outside the area of the plan's network. */
const BEYOND = rowsOf(`
  301 | Border Lake Hospital
  303 | Border Lake Hospital, Emergency Room
  111 | Border Lake Urgent Care
  501 | Lakeside Imaging
  401 | Lakeside Lab
  700 | Depot Pharmacy
  304 | Lakeside Surgery Center
`).map(([code = '', name = ''], index): CareProvider => {
  // Numbers from 500 keep these addresses and phone numbers apart from those of the doctors beyond
  // the state line, who use 0 to 9 and 700 to 709.
  const place = addressBeyondStateLine(500 + index);
  const offices: CareProvider['offices'] = [
    { key: String(9001 + index), place, phone: phoneAt(500 + index) },
  ];
  // Index 400 gives keys from 7401, well above those of the places in town, of which there are at
  // most 131.
  const base = facility({ code, name, hours: 'day', branches: 0 }, 400 + index, offices);
  return { ...base, networks: [], isPreferred: false };
});

/**
 * The order matters to `people.ts`, which picks a practice by its position among those with the
 * same specialty.
 */
export const facilities: readonly CareProvider[] = [...named, ...afterStreets, ...BEYOND];

/**
 * Throws instead of returning undefined, so a renamed place stops the program while `people.ts`
 * loads. If two places had the same name, the first would be returned.
 */
export const facilityNamed = (name: string) => {
  const found = facilities.find(provider => provider.name === name);
  if (!found) throw new Error(`No place is named ${name}`);
  return found;
};
