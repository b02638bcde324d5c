import type { Wanted } from '../search/wanted';
import { NO_FILTERS, type SpecialistType } from './filterState';

/** What the current results are about. The filters narrow it down, and can change it. */
export const soughtState = {
  searchedFor: null as Wanted | null,
  /** "P" for people who perform a procedure, "I" for places. */
  claimType: 'P' as 'P' | 'I',
  /** "N": in person only, "Y": by video only. */
  isVCO: null as 'N' | 'Y' | null,
  behaviorTreatmentOption: null as 'MHP' | 'MHF' | 'ATF' | null,
  filterL1Providers: false,
  /** The member has removed all filters, so the default distance must not come back. */
  clearedALLVALUES: false,
  /** The list whose costs are loading or have been loaded. */
  costWait: null as { list: string; isOver: boolean } | null,
};

const NO_CHOICES = {
  isVCO: null,
  behaviorTreatmentOption: null,
  filterL1Providers: false,
  appointmentFilter: null,
  ppnStatus: false,
};

/** There are few preferred providers, so these are sorted by distance and may be far away. */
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

/** A new search, which only its subject narrows down. */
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
    ChangeSelectedProviderLanguage: wanted.spoken ?? null,
    // The title names the specialty, if there is one, and not the kind of provider.
    ChangeSelectedProviderType: wanted.categoryCode
      ? { value: wanted.categoryCode, label: specialist ? undefined : wanted.title }
      : null,
    ChangeSelectedSpecialistType: specialist,
    epsChoice: specialist,
    opdWebCategoryCode: wanted.webCategoryCode ?? null,
  };
}

export const soughtSetters = {
  /** A new search keeps only the place and the person of the previous one. */
  beginSearch: (wanted: Wanted, kept: Kept) => ({
    ...begun(wanted, kept),
    ...(wanted.isOlder && kept.ppnStatus && PREFERRED_ONLY),
  }),
  /** Removes everything that the member has chosen since the search began. */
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
