import type { Named } from '@/format/people';
import type { MemberAccount } from '@/services/member/account';
import type {
  FinalCost,
  FinalCostRequest,
  OutOfStateList,
  OutOfStateSearch,
  ProviderList,
  ProviderSearch,
} from '@/services/member/findCare';
import type { Coordinates } from '@/services/member/places';
import type { Envelope } from '@/services/response';
import type { StandardFailure } from '@/slices/call';
import { homeIn } from '../select/memberAddresses';
import type { ProviderFacts } from '../select/providerList';
import { withName } from '../select/withName';
import { type Chosen, NO_FILTERS, type SpecialistType } from './filterState';
import { withFinalCost } from './withFinalCost';

export interface SelectedLocation {
  /** In words, or "latitude,longitude" for the device's position. */
  address: string;
  selectedLocation: 'currentLocation' | 'homeLocation' | 'city/zip';
}

/** A heart that the member set or took back during this visit. */
export interface FavoriteProviderFlag {
  isFavoriteProvider: boolean;
  providerKey: string | null;
  providerAddressKey: string | number | null;
  lastNameOrBusinessName: string | null;
}

export const searchState = {
  /** Whom the search that opens next is for, where the page before it knows. */
  careFor: null as Named | null,
  ...NO_FILTERS,
  ChangeSelectedLocation: null as SelectedLocation | null,
  /** Where the member searched until the filters began at their home. Any choice of a place forgets it. */
  placeBeforeFilters: null as SelectedLocation | null,
  ChangeSelectedProviderType: null as Chosen | null,
  ChangeCategoryCodeIndex: null as number | null,
  opdWebCategoryCode: null as string | null,
  customLocation: null as string | null,
  currentLocation: null as Coordinates | null,
  isCurrentLocationOn: false,
  permissionSaved: false,
  isPlaceMissing: false,
  appointmentFilter: null as boolean | null,
  /** Only the employer's preferred providers are wanted. */
  ppnStatus: false,
  epsChoice: null as SpecialistType | null,
  selectedSmartSearchCategory: 'All',
  shoppableMode: false as false | 'mri_rewards' | 'ct_scan_rewards',
  isTriageFlow: false,
  /** Costs that were asked for and have not come. */
  oosFinalCostFetchCount: 0,
  favoriteProviderFlagArray: [] as readonly FavoriteProviderFlag[],
  selectedProviders: [] as readonly ProviderFacts[],
  overlayVisible: false,
};

/** Between a search with costs and its answer the list is empty, not unknown. */
const NOBODY_YET = [] as ProviderList;

type Counting = Pick<typeof searchState, 'oosFinalCostFetchCount'>;
const oneLess = ({ oosFinalCostFetchCount: open }: Counting) => ({
  oosFinalCostFetchCount: Math.max(0, open - 1),
});

type Paged = Pick<typeof searchState, 'startNumber' | 'endNumber' | 'ChangeDoctorName'> & {
  oosFindCareSuccess: OutOfStateList | null;
};

/** The page on show of those found outside of the plan's state: their service sends all, and knows no names. */
export const pageAway = ({ oosFindCareSuccess, ChangeDoctorName, startNumber, endNumber }: Paged) =>
  withName(oosFindCareSuccess?.provider?.providerList ?? [], ChangeDoctorName).slice(
    startNumber - 1,
    endNumber,
  );

/** Near another place a list begins anew. */
const near = (place: SelectedLocation | null) => ({
  ChangeSelectedLocation: place,
  startNumber: 1,
  endNumber: 10,
  selectedProviders: [],
});

export const searchSetters = {
  actionChangeSelectedLocation: (place: SelectedLocation | null) => ({
    ...near(place),
    placeBeforeFilters: null,
  }),
  changePlaceBeforeFilters: 'placeBeforeFilters',
  /** Who searches around their home does so around the new one once they have moved. */
  actionMyAccountSuccess: (
    account: Envelope<MemberAccount> | null,
    { ChangeSelectedLocation: place }: Pick<typeof searchState, 'ChangeSelectedLocation'>,
  ) => {
    const address = homeIn(account?.data?.addresses);
    const isOld = place?.selectedLocation === 'homeLocation' && address && address !== place.address;
    return isOld ? { ...near({ ...place, address }), customLocation: address } : {};
  },
  actionChangeCustomLocation: 'customLocation',
  actionChangeSelectedDistance: 'ChangeSelectedDistance',
  actionChangeDoctorName: 'ChangeDoctorName',
  actionChangeHospitalAffiliation: 'ChangeHospitalAffiliation',
  actionChangeMedicalGroup: 'ChangeMedicalGroup',
  actionChangeProviderNumber: 'ChangeProviderNumber',
  changeOfficePhoneNumber: 'officePhoneNumber',
  actionChangeSelectedProviderType: 'ChangeSelectedProviderType',
  actionChangeCategoryCodeIndex: 'ChangeCategoryCodeIndex',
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
  changeCareFor: 'careFor',
  changeAppointmentFilter: 'appointmentFilter',
  selectedTriageCategories: ({ employerPreferredProvider = false }) => ({
    ppnStatus: employerPreferredProvider,
  }),
  changeSmartSearchCategory: 'selectedSmartSearchCategory',
  /** The doctor match tells places as text: they are not for the map. */
  changeCurrentLocation: (place: Coordinates | string | null) =>
    typeof place === 'string' ? {} : { currentLocation: place },
  changeIsCurrentLocationOn: 'isCurrentLocationOn',
  changePermissionSaved: 'permissionSaved',
  changePlaceMissing: 'isPlaceMissing',
  changeClosestLocationError: 'closestLocationFilteredError',
  actionSetTriageFlow: 'isTriageFlow',
  changeFavoriteProviderFlagArray: 'favoriteProviderFlagArray',
  changeSelectedProviders: 'selectedProviders',
  changeOverlayVisible: 'overlayVisible',
  actionCostLoaderFetchingFlag: 'costLoaderFetching',

  clearAdvanceSearchFilters: () => NO_FILTERS,
  clearAllFilters: () => ({
    ...NO_FILTERS,
    ChangeSelectedLocation: null,
    smartSearchCategoriesSuccess: null,
  }),
  clearFavoriteProviderFlag: () => ({ favoriteProviderFlagArray: [] }),
  resetShoppableMode: () => ({ shoppableMode: false as const }),

  /** Costs of an older search say nothing of the new one. */
  actionEpsFindCareRequest: (_search: ProviderSearch) => ({
    findCareSuccess: NOBODY_YET,
    costLoaderFetching: false,
    costLoaderSuccess: null,
    costLoaderError: null,
  }),
  actionOOSFindCareRequest: (_search: OutOfStateSearch) => ({ oosFinalCostFetchCount: 0 }),
  actionOOSFinalCostRequest: (_request: FinalCostRequest, state: Counting) => ({
    oosFinalCostFetchCount: state.oosFinalCostFetchCount + 1,
  }),
  actionOOSFinalCostSuccess: (cost: FinalCost, state: Counting & Paged) => ({
    ...oneLess(state),
    oosFindCareSuccess: withFinalCost(state.oosFindCareSuccess, cost, pageAway(state)),
  }),
  actionOOSFinalCostFailure: (_failure: StandardFailure, state: Counting) => oneLess(state),
} as const;
