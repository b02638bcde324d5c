/*
 * Turns providers and their offices into flat entries of the member service's record types.
 * entryOf does the main work: it takes a search result, which pairs a provider with one office and
 * perhaps a distance, and merges the address, names and register numbers that the smaller helpers
 * build. It then adds what depends on specialty, language and booking. Everything is derived
 * afresh from the provider on each call, and the constants are only read. suffixOf and officeWith
 * are counterparts: one numbers an office, the other finds it again by that number.
 */
import type { ProviderAddress, ProviderEntry } from '../../src/services/member/providerRecords';
import type { Language } from '../../src/services/member/session';
import { day } from '../members/days';
import { networkNames, networks } from './networks';
import type { CareProvider, Office } from './provider';
import type { Near } from './search/places';
import { openingOf, patientTexts } from './wording';

const yes = (is: boolean) => (is ? 'Y' : 'N');

/**
 * Leaves out latitude and longitude, which entryOf adds itself at the top level. Without a
 * distance or a phone, those fields are present but undefined.
 */
export const addressOf = ({ key, place, phone }: Office, distance?: number): ProviderAddress => {
  const { addressLine1, city, state, zipCode } = place;
  return { providerAddressKey: key, addressLine1, city, state, zipCode, telephoneNumber: phone, distance };
};

/** Plans use the longer numbers of the national registers. */
export const registered = (first: string, key: string) => `${first}${key.padStart(9, '0')}`;

/**
 * The presence of person decides the form. People get their last name alone in
 * lastNameOrBusinessName, while facilities put their whole name there and have no first name,
 * title or gender. The full name of both reaches the entry as displayName.
 */
const namesOf = ({ name, person }: CareProvider): Partial<ProviderEntry> =>
  person
    ? {
        courtseyTitle: person.title,
        firstName: person.first,
        middleName: person.middle,
        lastNameOrBusinessName: person.last,
        gender: person.gender,
        providerType: '01',
        providerEntityType: 'Individual',
      }
    : {
        lastNameOrBusinessName: name,
        providerType: '03',
        providerDetailTypeNm: 'Facility',
        providerEntityType: 'Facility',
      };

/** If a provider has several offices, registers number them. */
export const suffixOf = ({ offices }: CareProvider, { key }: Office) =>
  `${offices.findIndex(office => office.key === key) + 1}`.padStart(2, '0');

/**
 * Reverses suffixOf: "02" finds the second office. Suffixes come from the position in offices, so
 * reordering that list changes which office a stored suffix finds. The result is undefined without
 * a provider, without a suffix, or for a number beyond the list.
 */
export const officeWith = (provider: CareProvider | undefined, suffix?: string) =>
  provider?.offices.find(office => suffixOf(provider, office) === suffix);

/**
 * Only the location ID, the suffix and the location master identifier depend on the office; the
 * rest is the same at each of the provider's offices. With key "1234" and office key "56", they
 * include P1234, L56, M1234-56 and, padded to nine digits after the prefix, 1000001234. The office
 * should be one of the provider's own, because any other gets the suffix "00", which officeWith
 * never matches.
 */
export const numbersOf = (provider: CareProvider, office: Office): Partial<ProviderEntry> => {
  const { key } = provider;
  return {
    providerPartyId: `P${key}`,
    serviceLocationId: `L${office.key}`,
    nationalProviderNumber: registered('1', key),
    tarnellAssignedNumber: registered('T', key),
    tarnellAssignedSuffixNumber: suffixOf(provider, office),
    ostrelcProviderID: registered('C', key),
    ostrelaProviderMasterIdentifier: `M${key}`,
    ostrelaProviderLocationMasterIdentifier: `M${key}-${office.key}`,
    providerFivePartKeys: {
      providerNetworkCode: networks.hmo,
      providerNumber: key,
      providerNumberSuffix: '01',
      providerPlanCode: 'KX',
      providerProductCode: 'H',
      providerSequenceNo: '1',
    },
  };
};

const PHOTOS = 'https://example.com/photos/';

/**
 * Both 'shown' and 'gone' yield an address, so that a picture can fail to load. Only a provider
 * without photo gets undefined.
 */
export const photoOf = ({ key, photo }: CareProvider) => photo && `${PHOTOS}${key}.png`;

/** Whether it is one of the plan's own care centers, or somebody who works there. */
const isOfCenter = ({ name, group = '' }: CareProvider) => [name, group].some(of => of.startsWith('Zerozuz'));
const ANCHOR = { anchorLogoCode: 'ZCC', anchorLogoURL: `${PHOTOS}anchor.png` };

const VIDEO = { also: 'vc', only: 'vco' };
/**
 * Stands in as the expiration date when no departure is planned, so that the field is always
 * filled.
 */
const FOR_EVER = '9999-12-31';

/**
 * Hospitals, laboratories, pharmacies and urgent care don't have regular patients. Members want to know whether they
 * are open, not whether they accept new patients.
 */
const OPEN_TO_ALL = ['03', '04', '05', '07', '11'];

/** Members can only book for themselves online, and all of them are adults. For a child, they have to call. */
export const takesMembersOnline = ({ booksOnline, ages }: CareProvider) => booksOnline && ages !== 'children';

/** A provider at one of their offices, as lists show them. */
export function entryOf({ provider, office, miles }: Near, language: Language): ProviderEntry {
  // The order of specialties matters: the first one decides the category checks below, the second
  // becomes the subspecialty, and any further ones don't appear in the entry.
  const [specialty, further] = provider.specialties;
  const { latitude, longitude } = office.place;
  // The address is given twice, at the top level and as a list of one. Categories in OPEN_TO_ALL
  // get opening information in place of the two fields about new patients. Booking fields follow
  // different conditions: a provider who books online but only treats children has MCCIndicator
  // "N" and isBookNow false, yet still gets an appointmentBookType and a vendor code.
  return {
    ...addressOf(office, miles),
    ...namesOf(provider),
    ...numbersOf(provider, office),
    latitude,
    longitude,
    address: [addressOf(office, miles)],
    providerKey: provider.key,
    providerLocationKey: office.key,
    displayName: provider.name,
    isPharmacy: specialty.category === '07',
    primarySpecialty: specialty.name[language],
    primarySpecialtyId: specialty.code,
    subSpecializationDescription: further?.name[language],
    ...(OPEN_TO_ALL.includes(specialty.category)
      ? openingOf(provider.hours, language)
      : {
          acceptingNewPatients: patientTexts[provider.patients][language],
          acceptingNewPatientsCode: provider.patients,
        }),
    providerPhotoUrl: photoOf(provider),
    providerParStatus: yes(provider.networks.length > 0),
    networkList: provider.networks.map(networkCode => ({
      networkCode,
      networkName: networkNames[networkCode],
    })),
    associationProgramsList: provider.video && [{ affiliationAssociationCode: VIDEO[provider.video] }],
    physicianGroupAffiliations: provider.group ? [{ displayName: provider.group, name: provider.group }] : [],
    effectiveDate: provider.joinsIn ? day({ days: provider.joinsIn }) : day({ years: -4 }),
    expirationDate: provider.leavesIn ? day({ days: provider.leavesIn }) : FOR_EVER,
    extendedOfficeHours: yes(provider.hours === 'evening' || provider.hours === 'weekend'),
    extendedSupply: specialty.category === '07' && provider.isPreferred,
    ...(isOfCenter(provider) && ANCHOR),
    virtualCareLogoURL: provider.video && `${PHOTOS}video.png`,
    open24Hours: provider.hours === 'always',
    handicappedAccessIn: yes(provider.isAccessible),
    isPpnProvider: provider.isPreferred,
    PCPIndicator: yes(specialty.category === '01'),
    providerL1Indicator: yes(provider.programs.includes('quality')),
    MCCIndicator: yes(takesMembersOnline(provider)),
    isBookNow: takesMembersOnline(provider),
    appointmentBookType: provider.booksOnline ? (provider.confirmsByHand ? 'REQUEST' : 'direct') : undefined,
    appointmentVendorCode: provider.booksOnline ? 'CALVERA' : undefined,
  };
}
