/*
 * Holds what the member searches for, where, and with which filters, along with the switches of
 * the search pages and the map. NO_FILTERS is both part of the first state and the patch that
 * clears the filters. Out-of-state costs come one by one: each request raises
 * oosFinalCostFetchCount, and each success or failure lowers it. A success also writes the cost
 * into the list, provided that its provider lies between startNumber and endNumber.
 */
import type {
  FinalCost,
  FinalCostRequest,
  OutOfStateList,
  OutOfStateSearch,
  ProviderSearch,
} from '@/services/member/findCare';
import type { SearchedMember } from '@/services/member/findCareStart';
import type { Coordinates } from '@/services/member/places';
import type { ProviderEntry } from '@/services/member/providerRecords';
import type { StandardFailure } from '@/slices/call';
import { withFinalCost } from './withFinalCost';

export interface SelectedLocation {
  /** In words, or "latitude,longitude" for the device's position. */
  address: string;
  selectedLocation: 'currentLocation' | 'homeLocation' | 'city/zip';
}

/** Something chosen from a list. */
export interface Chosen {
  /**
   * False is a real choice here, as in the default of ChangeSelectedPatientType, so test for null
   * rather than for a falsy value.
   */
  value: string | number | boolean | null;
  label?: string;
}

/** What the member looks for: a specialty, a condition, a procedure. */
export interface SpecialistType extends Chosen {
  type?: string;
  code?: string;
  categoryCode?: string | null;
  /**
   * Check which form it has before searching it: includes looks for a whole entry in an array, but
   * for any part of the text in a string.
   */
  conditionSpecialtyList?: readonly string[] | string;
}

/** A heart that the member set or took back during this visit. */
export interface FavoriteProviderFlag {
  /**
   * False stands for a heart taken back, so finding an entry for a provider doesn't yet make it a
   * favorite.
   */
  isFavoriteProvider: boolean;
  providerKey: string | null;
  providerAddressKey: string | number | null;
  lastNameOrBusinessName: string | null;
}

/** What clearing the filters leaves. The kind of provider is no filter. */
const NO_FILTERS = {
  zipCodeOrCity: null as string | null,
  ChangeSelectedDistance: 20 as number | null,
  ChangeDoctorName: null as string | null,
  ChangeHospitalAffiliation: null as string | null,
  ChangeMedicalGroup: null as string | null,
  ChangeProviderNumber: null as string | null,
  ChangeSOSProviderName: null as string | null,
  ChangeSelectedSpecialistType: null as SpecialistType | null,
  ChangeSelectedPatientType: { value: false } as Chosen | null,
  ChangeSelectedGenderType: null as string | null,
  ChangeSelectedProviderLanguage: null as Chosen | null,
  ChangeSelectedStaffLanguage: null as Chosen | null,
  ChangeSelectedOfficeHours: null as Chosen | null,
  ChangeSelectedPrograms: null as Chosen | null,
  ChangeSelectedSortType: null as string | null,
  ChangeSelectedSortColumn: null as string | null,
  startNumber: 1,
  endNumber: 10,
  memberNameValue: null as SearchedMember | null,
};

/**
 * Fields listed below the spread survive clearAdvanceSearchFilters. A new filter that should be
 * cleared belongs in NO_FILTERS instead.
 */
export const searchState = {
  ...NO_FILTERS,
  ChangeSelectedLocation: null as SelectedLocation | null,
  ChangeSelectedProviderType: null as Chosen | null,
  ChangeCategoryCodeIndex: null as number | null,
  opdWebCategoryCode: null as string | null,
  customLocation: null as string | null,
  currentLocation: null as Coordinates | null,
  isCurrentLocationOn: false,
  permissionSaved: false,
  isEnableOutStateModel: false,
  appointmentFilter: null as boolean | null,
  ppnStatus: false,
  selectedTriage: null as { employerPreferredProvider?: boolean } | null,
  epsChoice: null as SpecialistType | null,
  findCareSearchText: '',
  smartSearchComingFrom: null as string | null,
  isSmartSearchShown: false,
  selectedSmartSearchCategory: 'All',
  shoppableMode: false as false | 'mri_rewards' | 'ct_scan_rewards',
  isTriageFlow: false,
  /** Costs that were asked for and have not come. */
  oosFinalCostFetchCount: 0,
  favoriteProviderFlagArray: [] as readonly FavoriteProviderFlag[],
  selectedProviders: [] as readonly ProviderEntry[],
  searchOverlay: false,
  overlayVisible: false,
  isShowingMapHeaders: true,
  isShowingProviderLocations: true,
  isMapReady: false,
};

/**
 * The part of the state that the counting setters need, which lets oneLess serve both success and
 * failure.
 */
type Counting = Pick<typeof searchState, 'oosFinalCostFetchCount'>;
/**
 * Stops at 0 because a reset can come between a request and its answer: with two costs open, a new
 * search sets 0, and the two late answers would otherwise lead to -2.
 */
const oneLess = ({ oosFinalCostFetchCount: open }: Counting) => ({
  oosFinalCostFetchCount: Math.max(0, open - 1),
});

/**
 * What placing a cost needs: the list, and the range on show, counted from 1 with both ends
 * included. The first page is 1 to 10, that is, indexes 0 to 9.
 */
type Paged = Pick<typeof searchState, 'startNumber' | 'endNumber'> & {
  /**
   * Not declared in searchState, so it can't be picked from there.
   */
  oosFindCareSuccess: OutOfStateList | null;
};

export const searchSetters = {
  actionChangeCityName: 'zipCodeOrCity',
  actionChangeSelectedLocation: 'ChangeSelectedLocation',
  actionChangeCustomLocation: 'customLocation',
  actionChangeSelectedDistance: 'ChangeSelectedDistance',
  actionChangeDoctorName: 'ChangeDoctorName',
  actionChangeHospitalAffiliation: 'ChangeHospitalAffiliation',
  actionChangeMedicalGroup: 'ChangeMedicalGroup',
  actionChangeProviderNumber: 'ChangeProviderNumber',
  actionChangeSOSProviderName: 'ChangeSOSProviderName',
  actionChangeSelectedProviderType: 'ChangeSelectedProviderType',
  actionChangeCategoryCodeIndex: 'ChangeCategoryCodeIndex',
  updateOpdWebCategoryCode: 'opdWebCategoryCode',
  actionChangeSelectedSpecialistType: 'ChangeSelectedSpecialistType',
  actionChangeSelectedPatientType: 'ChangeSelectedPatientType',
  actionChangeSelectedGenderType: 'ChangeSelectedGenderType',
  actionChangeSelectedProviderLanguage: 'ChangeSelectedProviderLanguage',
  actionChangeSelectedStaffLanguage: 'ChangeSelectedStaffLanguage',
  actionChangeSelectedOfficeHours: 'ChangeSelectedOfficeHours',
  actionChangeSelectedPrograms: 'ChangeSelectedPrograms',
  actionChangeSelectedSortType: 'ChangeSelectedSortType',
  actionChangeSelectedSortColumn: 'ChangeSelectedSortColumn',
  changeStartNumber: 'startNumber',
  changeEndNumber: 'endNumber',
  actionChangeMemberNameValue: 'memberNameValue',
  changeAppointmentFilter: 'appointmentFilter',
  changePpnStatus: 'ppnStatus',
  selectedTriageCategories: 'selectedTriage',
  setEpsCodeAndType: 'epsChoice',
  saveFindCareSearchText: 'findCareSearchText',
  smartSearchComingFrom: 'smartSearchComingFrom',
  showSmartSearch: 'isSmartSearchShown',
  changeSmartSearchCategory: 'selectedSmartSearchCategory',
  /** The doctor match tells places as text: they are not for the map. */
  changeCurrentLocation: (place: Coordinates | string | null) =>
    typeof place === 'string' ? {} : { currentLocation: place },
  changeIsCurrentLocationOn: 'isCurrentLocationOn',
  changePermissionSaved: 'permissionSaved',
  changeIsEnableOutStateModel: 'isEnableOutStateModel',
  changeClosestLocationError: 'closestLocationFilteredError',
  actionSetTriageFlow: 'isTriageFlow',
  changeFavoriteProviderFlagArray: 'favoriteProviderFlagArray',
  changeSelectedProviders: 'selectedProviders',
  changeSearchOverlay: 'searchOverlay',
  changeOverlayVisible: 'overlayVisible',
  changeIsShowingMapHeaders: 'isShowingMapHeaders',
  changeIsShowingProviderLocations: 'isShowingProviderLocations',
  changeMapReady: 'isMapReady',
  actionCostLoaderFetchingFlag: 'costLoaderFetching',

  // Returns the shared constant itself, which also seeds the first state, so it must not be
  // changed in place. The distance goes back to 20 and the range to 1 to 10, while the chosen
  // place stays.
  clearAdvanceSearchFilters: () => NO_FILTERS,
  // Goes further than clearAdvanceSearchFilters by dropping the chosen place and the smart search
  // categories. customLocation and currentLocation stay.
  clearAllFilters: () => ({
    ...NO_FILTERS,
    ChangeSelectedLocation: null,
    smartSearchCategoriesSuccess: null,
  }),
  // Neither clearing of the filters touches these two fields, so they need this action of their
  // own. Both go together, leaving no index without its code.
  clearCategoryCodeFilter: () => ({ ChangeCategoryCodeIndex: null, opdWebCategoryCode: null }),
  clearFavoriteProviderFlag: () => ({ favoriteProviderFlagArray: [] }),
  clearPredictiveSearchResults: () => ({ predictiveSearch: null }),
  // The const assertion keeps the literal type. The one at the end of searchSetters doesn't reach
  // into function bodies, where the value would widen to string and no longer fit shoppableMode.
  mriShoppableMode: () => ({ shoppableMode: 'mri_rewards' as const }),
  ctScanShoppableMode: () => ({ shoppableMode: 'ct_scan_rewards' as const }),
  // Turns off whichever of the two reward modes is on; they share one field, so they can't both be
  // on.
  resetShoppableMode: () => ({ shoppableMode: false as const }),

  /** Costs of an older search say nothing of the new one. */
  actionEpsFindCareRequest: (_search: ProviderSearch) => ({
    findCareSuccess: null,
    costLoaderFetching: false,
    costLoaderSuccess: null,
    costLoaderError: null,
  }),
  // Costs still open belong to the list of the search before, so counting starts again at 0.
  actionOOSFindCareRequest: (_search: OutOfStateSearch) => ({ oosFinalCostFetchCount: 0 }),
  // Resets the count without a new search. Answers that arrive later find 0 and leave it there.
  actionOOSClearFinalCostFetch: () => ({ oosFinalCostFetchCount: 0 }),
  // Counts requests rather than setting a flag, because several providers' costs can be open at
  // once: after three requests and one answer, 2 are left.
  actionOOSFinalCostRequest: (_request: FinalCostRequest, state: Counting) => ({
    oosFinalCostFetchCount: state.oosFinalCostFetchCount + 1,
  }),
  // Lowers the count even if withFinalCost drops the cost because the member has turned the page;
  // otherwise the count would never get back to 0. The range is the one at the time of the answer,
  // not of the request.
  actionOOSFinalCostSuccess: (cost: FinalCost, state: Counting & Paged) => ({
    ...oneLess(state),
    oosFindCareSuccess: withFinalCost(state.oosFindCareSuccess, cost, state.startNumber, state.endNumber),
  }),
  // The list stays as it is, so the provider keeps whatever estimatedCostShare it had.
  actionOOSFinalCostFailure: (_failure: StandardFailure, state: Counting) => oneLess(state),
} as const;
