import type { ProviderSearch } from '@/services/member/findCare';
import { ALL_SPECIALTIES } from '../kinds/codes';
import type { myCareTeam } from '../state';
import { columnsOf } from './filters/sorts';
import { getCategoryCode, getSubCategoryCode } from './subject';

export const PAGE_SIZE = 10;
export const USUAL_MILES = 20;
export const MOST_MILES = 100;

/** Where members get the scans that earn a reward. */
const SCANS = { categoryCode: '05', subCategoryCode: null };

type Sought = typeof myCareTeam.initialState;

/** The older lists find the specialties that treat a condition by a code that stands for all of them. */
const specialtyCodeOf = (sought: Sought) =>
  sought.searchedFor?.isOlder && sought.ChangeSelectedSpecialistType?.type === 'condition'
    ? ALL_SPECIALTIES
    : getSubCategoryCode(sought);

/** The fields that are the same in all of this member's searches. */
type Asker = Pick<ProviderSearch, 'networkList' | 'plan' | 'language' | 'orvStatus' | 'applicationId'>;

const ANY_GENDER = 'A';

export const isDescending = (type: string | null) => /^desc/i.test(type ?? '');

/** The condition only applies while the member is looking for the specialty that treats it. */
function conditionOf({ searchedFor, ChangeSelectedSpecialistType: specialist }: Sought) {
  const { conditionCode, subCategoryCode } = searchedFor ?? {};
  return conditionCode && specialist?.value === subCategoryCode ? { conditionCode } : {};
}

/** The member's choices as a request for a search within the plan's state. */
export function searchRequestOf(sought: Sought, asker: Asker): ProviderSearch {
  const isPreferredOnly = sought.ppnStatus;
  const patients = sought.ChangeSelectedPatientType?.value;
  const gender = sought.ChangeSelectedGenderType;
  const codeOf = (choice: { value: unknown } | null) => (choice?.value ? String(choice.value) : null);
  return {
    ...asker,
    start: sought.startNumber,
    end: sought.endNumber,
    categoryCode: getCategoryCode(sought, asker.networkList),
    subCategoryCode: specialtyCodeOf(sought),
    conditionSpecialtyList: sought.ChangeSelectedSpecialistType?.conditionSpecialtyList ?? [],
    address: sought.ChangeSelectedLocation?.address,
    searchRange: isPreferredOnly ? MOST_MILES : sought.ChangeSelectedDistance,
    providerName: sought.ChangeDoctorName || null,
    hospitalAffiliation: sought.ChangeHospitalAffiliation || null,
    medicalGroup: sought.ChangeMedicalGroup || null,
    providerNumber: sought.ChangeProviderNumber || null,
    phoneNumber: sought.officePhoneNumber,
    providerLanguage: codeOf(sought.ChangeSelectedProviderLanguage),
    staffLanguage: codeOf(sought.ChangeSelectedStaffLanguage),
    programsList: codeOf(sought.ChangeSelectedPrograms),
    officeHours: codeOf(sought.ChangeSelectedOfficeHours),
    gender: gender === ANY_GENDER ? null : gender || null,
    acceptingPatientsIndicator: patients ? String(patients) : null,
    sortColumn: isPreferredOnly
      ? 'DISTANCE'
      : (columnsOf(sought.ChangeSelectedSortColumn).column ?? 'PROGRAM'),
    sortType: !isPreferredOnly && isDescending(sought.ChangeSelectedSortType) ? 'DESCENDING' : 'ASCENDING',
    filterPpnProviders: isPreferredOnly,
    filterL1Providers: sought.filterL1Providers,
    appointment: sought.appointmentFilter || null,
    isVCO: sought.isVCO,
    employerPreferredProvider: false,
    isPCPTieringEligible: false,
    isAdv65MedSuppPremiumSelectB: false,
    isAdv65MedSuppPremiumSelectD: false,
    isAdv65MedSuppSelectE: false,
    isOver65VaskaMedicareSupplementSelect: false,
    ...conditionOf(sought),
    ...sought.searchedFor?.service?.search,
    ...(sought.searchedFor?.isOlder && sought.shoppableMode && SCANS),
  };
}
