import type { Wanted } from '../search/wanted';
import { NO_FILTERS, type SpecialistType } from './filterState';

/** What the results on show are about. The filters narrow it, and may change it. */
export const soughtState = {
  searchedFor: null as Wanted | null,
  /** "P" for the people who do a procedure, "I" for the places. */
  claimType: 'P' as 'P' | 'I',
  /** "N": in person only, "Y": by video only. */
  isVCO: null as 'N' | 'Y' | null,
  behaviorTreatmentOption: null as 'MHP' | 'MHF' | 'ATF' | null,
  filterL1Providers: false,
  /** The member has taken off every filter: no distance that they didn't choose comes back. */
  clearedALLVALUES: false,
  /** The list whose costs are waited for, or were. */
  costWait: null as { list: string; isOver: boolean } | null,
};

const NO_CHOICES = {
  isVCO: null,
  behaviorTreatmentOption: null,
  filterL1Providers: false,
  appointmentFilter: null,
  ppnStatus: false,
};

/** Preferred providers are few: the nearest first, however far. */
const PREFERRED_ONLY = {
  ppnStatus: true,
  ChangeSelectedDistance: 100,
  ChangeSelectedSortColumn: 'DISTANCE',
  ChangeSelectedSortType: 'ASCENDING',
};

type Kept = Pick<typeof NO_FILTERS, 'memberNameValue' | 'zipCodeOrCity'> & { ppnStatus: boolean };

function specialistIn(wanted: Wanted): SpecialistType | null {
  const { title, categoryCode, subCategoryCode, searchTerm, conditionSpecialtyList } = wanted;
  const value = subCategoryCode ?? searchTerm?.code;
  if (value === undefined) return null;
  const type = searchTerm?.type ?? 'specialty';
  return { value, label: title, type, categoryCode, conditionSpecialtyList, code: searchTerm?.code };
}

/** A search as it begins: nothing narrows it but what it is about. */
function begun(wanted: Wanted, { memberNameValue, zipCodeOrCity }: Kept) {
  const specialist = specialistIn(wanted);
  return {
    ...NO_FILTERS,
    ...NO_CHOICES,
    memberNameValue,
    zipCodeOrCity,
    searchedFor: wanted,
    isVCO: wanted.isVCO ? ('Y' as const) : null,
    claimType: 'P' as const,
    clearedALLVALUES: false,
    selectedProviders: [],
    ChangeDoctorName: wanted.providerName ?? null,
    ChangeSelectedProviderType: wanted.categoryCode
      ? { value: wanted.categoryCode, label: wanted.title }
      : null,
    ChangeSelectedSpecialistType: specialist,
    epsChoice: specialist,
    opdWebCategoryCode: wanted.webCategoryCode ?? null,
  };
}

export const soughtSetters = {
  /** A new search has nothing of the one before it but the place and the person. */
  beginSearch: (wanted: Wanted, kept: Kept) => ({
    ...begun(wanted, kept),
    ...(wanted.isOlder && kept.ppnStatus && PREFERRED_ONLY),
  }),
  /** Takes off everything that the member has chosen since the search began. */
  clearFilters: (_nothing: undefined, kept: Kept & { searchedFor: Wanted | null }) => ({
    ...(kept.searchedFor ? begun(kept.searchedFor, kept) : NO_FILTERS),
    clearedALLVALUES: true,
  }),
  changeClaimType: 'claimType',
  changeVisitPreference: 'isVCO',
  changeTreatmentOption: 'behaviorTreatmentOption',
  changeLevel1Filter: 'filterL1Providers',
  changeCostWait: 'costWait',
} as const;
