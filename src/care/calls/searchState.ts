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
  /** An address, or "latitude,longitude" for the device's position. */
  address: string;
  selectedLocation: 'currentLocation' | 'homeLocation' | 'city/zip';
}

/** A provider whom the member has added to the care team or removed from it during this visit. */
export interface FavoriteProviderFlag {
  isFavoriteProvider: boolean;
  providerKey: string | null;
  providerAddressKey: string | number | null;
  lastNameOrBusinessName: string | null;
}

export const searchState = {
  /** The person whom the next search is for, if the previous page knows it. */
  careFor: null as Named | null,
  ...NO_FILTERS,
  ChangeSelectedLocation: null as SelectedLocation | null,
  /** Where the member searched before the filters switched to their home. Choosing any place clears it. */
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
  /** Show only the employer's preferred providers. */
  ppnStatus: false,
  epsChoice: null as SpecialistType | null,
  selectedSmartSearchCategory: 'All',
  shoppableMode: false as false | 'mri_rewards' | 'ct_scan_rewards',
  isTriageFlow: false,
  /** The number of costs that are still loading. */
  oosFinalCostFetchCount: 0,
  favoriteProviderFlagArray: [] as readonly FavoriteProviderFlag[],
  selectedProviders: [] as readonly ProviderFacts[],
  overlayVisible: false,
};

/** While a search with costs is loading, the list is empty rather than unknown. */
const NOBODY_YET = [] as ProviderList;

type Counting = Pick<typeof searchState, 'oosFinalCostFetchCount'>;
const oneLess = ({ oosFinalCostFetchCount: open }: Counting) => ({
  oosFinalCostFetchCount: Math.max(0, open - 1),
});

type Paged = Pick<typeof searchState, 'startNumber' | 'endNumber' | 'ChangeDoctorName'> & {
  oosFindCareSuccess: OutOfStateList | null;
};

/**
 * The current page of providers found outside the plan's state. Their service always sends the whole list and can't
 * search by name, so the app does both.
 */
export const pageAway = ({ oosFindCareSuccess, ChangeDoctorName, startNumber, endNumber }: Paged) =>
  withName(oosFindCareSuccess?.provider?.providerList ?? [], ChangeDoctorName).slice(
    startNumber - 1,
    endNumber,
  );

/** After a change of place, the list starts again from the first row. */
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
  /** If the member searches near home and then moves, the search moves to the new address. */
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
  /** The doctor match passes places as text, which the map can't use. */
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

  /** The costs of the previous search don't apply to the new one. */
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
