import type { ProviderSearch } from '../../../src/services/member/findCare';
import type { Asking } from '../../answering';
import { homeAddress, listIn, numberIn, textIn } from '../../care/asking';
import { mainSpecialty, type Patients } from '../../care/provider';
import { registered, takesMembersOnline } from '../../care/records';
import type { Wanted } from '../../care/search/find';
import { type Near, placeNamed } from '../../care/search/places';
import { wordsIn } from '../../care/search/spelling';
import { specialtyOf } from '../../care/specialties';
import { peopleFor, selfNumber } from '../../care/team/people';
import { HOME_STATE } from '../../town/streets';

type Test = (found: Near) => boolean;

const isYes = (value: unknown) => value === true || /^(y|true)$/i.test(textIn(value) ?? '');

/** Whether a name contains the typed words, in any order. */
const mentions = (text: string, names: readonly string[]) => {
  const typed = wordsIn(text);
  return names.some(name => typed.every(word => wordsIn(name).some(other => other.startsWith(word))));
};

const digitsOf = (text = '') => text.replace(/\D/g, '');

/** The test for each filter. Empty filters don't have one. */
const FILTERS: Readonly<Partial<Record<keyof ProviderSearch, (wish: string) => Test>>> = {
  gender:
    wish =>
    ({ provider: { person } }) =>
      wish === 'A' || person?.gender === wish,
  providerLanguage:
    wish =>
    ({ provider }) =>
      provider.languages.includes(wish),
  staffLanguage:
    wish =>
    ({ provider }) =>
      provider.staffLanguages.includes(wish),
  officeHours:
    wish =>
    ({ provider }) =>
      provider.hours === wish || provider.hours === 'always',
  programsList:
    wish =>
    ({ provider }) =>
      provider.programs.includes(wish),
  ageAcceptance:
    wish =>
    ({ provider }) =>
      provider.ages === 'all' || provider.ages === wish,
  hospitalAffiliation:
    wish =>
    ({ provider }) =>
      mentions(wish, provider.hospitals),
  medicalGroup:
    wish =>
    ({ provider }) =>
      mentions(wish, [provider.group ?? '']),
  providerNumber:
    wish =>
    ({ provider }) =>
      ['1', 'C', 'T'].some(first => registered(first, provider.key).endsWith(digitsOf(wish))),
  phoneNumber:
    wish =>
    ({ office }) =>
      digitsOf(office.phone).includes(digitsOf(wish)),
  isVCO:
    wish =>
    ({ provider }) =>
      wish === 'N' ? provider.video !== 'only' : !isYes(wish) || provider.video !== undefined,
};

const PATIENTS: readonly Patients[] = ['OP', 'EX', 'FM', 'CL'];

/** `true` means new patients, `false` means no filter. */
function patientsTest(wish: unknown): Test[] {
  const code = isYes(wish) ? 'OP' : PATIENTS.find(patients => patients === wish);
  return code ? [({ provider }) => provider.patients === code] : [];
}

const SWITCHES: Readonly<Partial<Record<keyof ProviderSearch, Test>>> = {
  appointment: ({ provider }) => takesMembersOnline(provider),
  filterPpnProviders: ({ provider }) => provider.isPreferred,
  employerPreferredProvider: ({ provider }) => provider.isPreferred,
  filterL1Providers: ({ provider }) => provider.programs.includes('quality'),
};

/** The tests for all filters of a request. */
export const testsIn = (request: ProviderSearch): Test[] => [
  ...Object.entries(FILTERS).flatMap(([name, testFor]) => {
    const wish = textIn(Reflect.get(request, name));
    return wish ? [testFor(wish)] : [];
  }),
  ...Object.entries(SWITCHES).flatMap(([name, test]) => (isYes(Reflect.get(request, name)) ? [test] : [])),
  ...patientsTest(request.acceptingPatientsIndicator),
];

const ANY = /^(all|todos)$/i;

/** By default, members search around their home. */
export const placeIn = (address: unknown, asking: Asking) =>
  placeNamed(textIn(address)) ?? placeNamed(homeAddress(asking));

const FAR = 50;

export const procedureIn = ({ procedurecode, searchTerm }: ProviderSearch) =>
  textIn(procedurecode) ?? (searchTerm?.type === 'procedure' ? textIn(searchTerm.code) : undefined);

/** The request calls the patient "id". By default, it is the member. */
export function agesFor(request: object, asking: Asking) {
  const number = textIn(Reflect.get(request, 'id')) ?? selfNumber(asking);
  const patient = peopleFor(asking).find(person => person.personNo === number);
  return patient && (patient.isUnder18 ? 'children' : 'adults');
}

/** "12-304" means surgery without a night in hospital. */
const SURGERY = /^12-(\w+)$/;

/**
 * An illness may be treated by several specialties, but comes with the category of the first one. This would exclude
 * the others, so it is ignored.
 */
function categoryIn({ categoryCode, conditionSpecialtyList }: ProviderSearch) {
  const category = textIn(categoryCode);
  const [first] = listIn(conditionSpecialtyList, /[|,]/);
  return first && specialtyOf(first)?.category === category ? undefined : category;
}

/** Translates the app's search for `find`. */
export function wantedIn(request: ProviderSearch, asking: Asking): Wanted {
  const surgery = SURGERY.exec(textIn(request.code) ?? '')?.[1];
  const specialty = surgery ?? textIn(request.subCategoryCode);
  const term = surgery ? undefined : request.searchTerm;
  return {
    from: placeIn(request.address, asking),
    miles: numberIn(request.searchRange) ?? FAR,
    state: HOME_STATE,
    category: categoryIn(request),
    specialty: specialty && !ANY.test(specialty) ? specialty : undefined,
    anyOf: [
      ...listIn(request.conditionSpecialtyList, /[|,]/),
      ...listIn(request.diamondProviderSpecialty),
      ...(term?.type === 'specialty' ? listIn(term.code) : []),
    ],
    condition: textIn(request.conditionCode) ?? (term?.type === 'condition' ? term.code : undefined),
    procedure: procedureIn(request),
    name: textIn(request.providerName),
    networks: listIn(request.networkList),
    ages: agesFor(request, asking),
    only: testsIn(request),
  };
}

const HOSPITALS = '03';

/**
 * Hospitals and other providers have separate pages, because they bill in different ways. If there are only results of
 * one kind, both pages show them.
 */
export function ofKind(found: readonly Near[], claimType: ProviderSearch['claimType']): readonly Near[] {
  if (!claimType) return found;
  const own = found.filter(
    ({ provider }) => (mainSpecialty(provider).category === HOSPITALS) === (claimType === 'I'),
  );
  return own.length > 0 ? own : found;
}
