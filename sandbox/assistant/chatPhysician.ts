import type { ChatOffice, ChatPcpRecord, DirectAnswers } from '../../src/services/chat/templates';
import type { Language } from '../../src/services/member/session';
import { languages } from '../care/languages';
import { plansOf } from '../care/networks';
import type { CareProvider, Office } from '../care/provider';
import { registered, suffixOf } from '../care/records';
import { reviewsOf } from '../care/reviews';
import { careTeamFor, isCurrent } from '../care/team/careTeams';
import { nextStartWith } from '../care/team/physicians';
import { patientTexts, programTexts, weekOf } from '../care/wording';
import { company } from '../members/brandOf';
import { day, writtenDay } from '../members/days';
import { makePdf } from '../pdf';
import type { Asking } from './speech';

const inDays = (days?: number) => (days ? writtenDay(day({ days })) : undefined);

/** A doctor in the assistant's format, including whether they are one of this member's own doctors. */
export function physicianOf(asking: Asking, provider: CareProvider): ChatPcpRecord {
  const { key, name, person, offices, specialties, patients } = provider;
  const { team } = careTeamFor(asking);
  const tie = team.physicians.find(physician => physician.key === key);
  const [{ place, phone, key: providerAddressKey }] = offices;
  const { addressLine1, city, state, zipCode } = place;
  return {
    providerKey: key,
    providerAddressKey,
    ostrelcvProviderId: registered('C', key),
    tarnellAssignedSuffixNumber: suffixOf(provider, offices[0]),
    providerFirstName: person?.first,
    providerLastName: person?.last,
    providerFullName: name,
    specialty: specialties[0].name[asking.language],
    address: [{ addressLine1, city, state, zipCode }],
    PhoneNo: phone,
    isCurrentPCP: tie && isCurrent(tie) ? 'Y' : '',
    untill: tie && isCurrent(tie) && tie.until ? writtenDay(tie.until) : '',
    isFuturePCP: tie && tie.from > day() ? 'Y' : '',
    start: tie && tie.from > day() ? writtenDay(tie.from) : '',
    requestEffectiveDate: writtenDay(nextStartWith(provider)),
    leavingNetwork: inDays(provider.leavesIn),
    enteringNetwork: inDays(provider.joinsIn),
    acceptingNewPatients: {
      code: { OP: 'OP', EX: 'E', FM: 'ACC', CL: 'N' }[patients],
      label: patientTexts[patients][asking.language],
    },
    programs: provider.programs.map(program => ({
      programName: programTexts[program]?.title[asking.language],
    })),
  };
}

/** A page with the doctor's address and phone number, for the fridge door. */
export function physicianPdf(
  { providerFullName = '', specialty = '', address, PhoneNo = '' }: ChatPcpRecord,
  language: Language,
) {
  const [{ addressLine1 = '', city = '', state = '', zipCode = '' } = {}] = address ?? [];
  const lines = [providerFullName, specialty, addressLine1, `${city}, ${state} ${zipCode}`, PhoneNo];
  return makePdf(company, language, lines).toString('base64');
}

const officeOf = ({ group, name }: CareProvider, { place, phone }: Office): ChatOffice => ({
  facilityName: group ?? name,
  addressLine1: place.addressLine1,
  addressLine2: '',
  city: place.city,
  state: place.state,
  zipCode: place.zipCode,
  PhoneNo: phone,
});

/** What "more details" shows. */
export function moreDetailsOf(
  provider: CareProvider,
  language: Language,
): DirectAnswers['changePCPMoreDetails'] {
  const week = weekOf(provider.hours).map(({ day: name, from, to }) => ({
    dayOfWeek: name[language],
    beginHour: from,
    endHour: to,
  }));
  const spoken = provider.languages.flatMap(code => languages[code]?.[language] ?? []);
  const certified = provider.isCertified ? provider.specialties : [];
  return {
    key_about: [
      { key: 'key_specialties', value: provider.specialties.map(({ name }) => name[language]) },
      { key: 'key_languages', value: spoken },
      { key: 'key_hospitals', value: [...provider.hospitals] },
      { key: 'key_graduated', value: provider.graduated },
      {
        key: 'key_boardCertifications',
        value: certified.map(({ name }) => ({ certification: name[language] })),
      },
    ],
    key_address: provider.offices.map(office => ({
      key_officeLocation: { ...officeOf(provider, office), officeHours: { value: week } },
    })),
    key_reviews: reviewsOf(provider)
      .slice(0, 5)
      .map(({ experienceRating, headline, comments, reviewDate = '' }) => ({
        rating: experienceRating,
        title: headline,
        comment: comments,
        date: writtenDay(reviewDate),
      })),
    key_plansAccepted: plansOf(provider.networks).map(planName => ({ planName })),
  };
}
