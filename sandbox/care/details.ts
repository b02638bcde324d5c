/*
 * Turns one search result into the full record of a provider. detailsOf takes the entry that
 * entryOf builds and adds offices, languages, certificates, colleagues, plans and programs, with
 * texts in the member's language. The category of the main specialty decides which services, scans
 * and hospital departments are listed. Nothing is kept between calls, and the list of doctors is
 * drawn up once, when the module loads.
 */
import type { ProviderDetailsRecord } from '../../src/services/member/providerRecords';
import type { Language } from '../../src/services/member/session';
import { words } from '../words';
import { languages } from './languages';
import { plansOf } from './networks';
import { type CareProvider, isFacility, mainSpecialty, type Office } from './provider';
import { providerNamed, providers } from './providers';
import { addressOf, entryOf } from './records';
import { milesTo, type Near } from './search/places';
import type { Specialty } from './specialties';
import { ageTexts, openingOf, programTexts } from './wording';

/**
 * Looked up by the category of the main specialty. A category without an entry leaves
 * servicesOffered undefined, not empty.
 */
const SERVICES: Readonly<Record<string, Readonly<Record<Language, readonly string[]>>>> = {
  '04': { en: ['Blood tests', 'Urine tests'], es: ['Análisis de sangre', 'Análisis de orina'] },
  '07': { en: ['Prescriptions', 'Vaccines'], es: ['Recetas', 'Vacunas'] },
  '11': { en: ['Wounds', 'Fever', 'X-rays'], es: ['Heridas', 'Fiebre', 'Radiografías'] },
};

const MODALITIES: Readonly<Record<Language, readonly string[]>> = {
  en: ['MRI', 'CT scan', 'X-ray', 'Ultrasound'],
  es: ['Resonancia magnética', 'Tomografía', 'Radiografía', 'Ecografía'],
};

const ACCREDITED = words('Accredited', 'Acreditado');

/**
 * The specialty is translated, the name is not. The key lets a colleague be looked up as a
 * provider too.
 */
const named = (people: readonly CareProvider[], language: Language) =>
  people.map(person => ({
    name: person.name,
    providerKey: person.key,
    providerSpecialtyDesc: mainSpecialty(person).name[language],
  }));

/**
 * Keeps the order of the providers, which also decides who is cut off when a hospital has too many
 * doctors. Doctors without a network never appear as colleagues.
 */
const doctors = providers.filter(({ person, networks }) => person && networks.length > 0);

/** Whether all plans that pay this provider also pay the other one, already today. */
const isPaidWith = (provider: CareProvider) => (other: CareProvider) =>
  !other.joinsIn && provider.networks.every(network => other.networks.includes(network));

/**
 * Checks all offices of the other provider, and compares the first address line instead of the
 * office object, so that separate entries for one address match.
 */
const isAt = (office: Office) => (other: CareProvider) =>
  other.offices.some(({ place }) => place.addressLine1 === office.place.addressLine1);

/** Doctors of the network who work in the same building. */
const neighbours = (provider: CareProvider, office: Office) =>
  doctors.filter(other => other !== provider && isAt(office)(other));

/** Doctors who treat patients in a hospital, as many as fit on its page. */
const treatingIn = ({ name }: CareProvider) =>
  doctors.filter(({ hospitals }) => hospitals.includes(name)).slice(0, 25);

/**
 * The order matters, because departmentsOf calculates with the position. For a hospital whose name
 * has 12 characters, positions 0 and 4 give multiples of 4, so ER and INT are outside the network.
 * The result depends on the name alone, so it is the same for each request.
 */
const DEPARTMENTS = ['ER', 'AN', 'RAD', 'PAT', 'INT', 'NE'];

/** Which departments are in the network. Some belong to other companies, which send bills of their own. */
const departmentsOf = (hospital: string) =>
  DEPARTMENTS.map((department, place) => ({
    department,
    isInNetwork: (hospital.length + place) % 4 !== 0,
  }));

/**
 * A group is a provider as well, found by its name to get its key. Without a group, the list is
 * empty.
 */
const groupOf = ({ group }: CareProvider) =>
  group ? [{ displayName: group, name: group, providerKey: providerNamed(group).key }] : [];

/** The newer search uses numbers for specialties. */
const contracted = ({ code, number, name }: Specialty, language: Language, isNewer: boolean) => ({
  contractedSpecialtyCode: isNewer ? number : code,
  contractedSpecialtyDesc: name[language],
});

/** Everything about a provider, starting with this office. */
export function detailsOf(near: Near, language: Language, isNewer: boolean): ProviderDetailsRecord {
  const { provider, office } = near;
  const { category } = mainSpecialty(provider);
  // Compares objects, so the office in "near" has to be the very one from the provider's list. A
  // copy of it would be listed a second time.
  const others = provider.offices.filter(other => other !== office);
  const here = addressOf(office, near.miles);
  // The distances start from the same point as the search, so they can be compared with the one of
  // this office.
  const elsewhere = others.map(other => addressOf(other, milesTo(other, near.from)));
  // A certificate covers all specialties of the provider. Facilities don't show these names: they
  // get an accreditation instead.
  const certified = provider.isCertified ? provider.specialties.map(({ name }) => name[language]) : [];
  // The entry is spread first, so that fields set further down win over its own. Among the
  // physicians, the Set removes doctors who both treat patients in this hospital and work in its
  // building. The limit of 25 applies to the hospital's doctors before isPaidWith filters them, so
  // fewer may remain, while neighbours aren't limited. A provider of category 03 shows its own
  // departments, others show those of each hospital they are affiliated with.
  return {
    ...entryOf(near, language),
    // The older search lists the other offices separately.
    ...(isNewer ? { address: [here, ...elsewhere] } : { address: [here], otherAddressList: elsewhere }),
    providerTypeCategoryCode: category,
    languageCodes: provider.languages.flatMap(code => languages[code]?.[language] ?? []),
    staffLanguageCodes: provider.staffLanguages.flatMap(code => languages[code]?.[language] ?? []),
    hospitalAffiliations: [...provider.hospitals],
    graduationYear: provider.graduated?.toString(),
    certifications: isFacility(provider) ? [] : certified,
    boardCertifications: isFacility(provider) ? [] : certified,
    accreditations:
      isFacility(provider) && provider.isCertified
        ? [{ id: `A${provider.key}`, state: ACCREDITED[language], body: 'Calvera Board of Health' }]
        : [],
    servicesOffered: SERVICES[category]?.[language].map(service => ({ service })),
    modalities: category === '05' ? MODALITIES[language].map(modalityDesc => ({ modalityDesc })) : [],
    ...openingOf(provider.hours, language),
    physicianNames: named(
      [...new Set([...treatingIn(provider), ...neighbours(provider, office)])].filter(isPaidWith(provider)),
      language,
    ),
    hospitalBasedPhysicians: Object.fromEntries(
      (category === '03' ? [provider.name] : provider.hospitals).map(name => [name, departmentsOf(name)]),
    ),
    physicianGroupAffiliations: groupOf(provider),
    contractedSpecialties: provider.specialties.map(specialty => contracted(specialty, language, isNewer)),
    credentialedSpecialties: provider.specialties.map(({ name }) => ({
      credentialedSpecialtyDesc: name[language],
    })),
    providerPatientAgeRange: ageTexts[provider.ages][language],
    programDetails: [
      {
        key: 'care',
        program: provider.programs.map(key => ({
          key,
          programTitle: true,
          programDescription: true,
          programSubDescription: key === 'quality',
        })),
      },
    ],
    programList: provider.programs.map(programCode => ({
      programCode,
      programTitle: programTexts[programCode]?.title[language],
      programDescription: programTexts[programCode]?.about[language],
    })),
    acceptedPlanList: plansOf(provider.networks).map(planName => ({ planName })),
  };
}
