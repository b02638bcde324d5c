import type { CareTeamProvider, FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { findCareChoiceOperations } from '@/services/member/findCareChoices';
import type { ProviderEntry } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';
import { reviewOperations } from '@/services/member/reviews';
import type { Call } from '@/slices/call';

// Names for code that a plan adds to the app: no page here uses them. Add nothing new here.

const NO_PROCEDURE = {
  selectedProviderProcCategoryValue: null as string | null,
  selectedProviderProcSubCategoryValue: null as string | null,
  selectedProviderProcCodeValue: null as Procedure | null,
};

export const knownState = {
  ...NO_PROCEDURE,
  provToProcFlow: false,
  findCareSearchText: '',
  smartSearchComingFrom: null as string | null,
  isSmartSearchShown: false,
  searchOverlay: false,
  isEnableOutStateModel: false,
  isShowingMapHeaders: true,
  isShowingProviderLocations: true,
  isMapReady: false,
  /** The providers from whose pages the member went on to the doctors there. */
  StoreFirstProvider: [] as readonly Pick<ProviderEntry, 'providerKey' | 'providerAddressKey'>[],
  popProvider: false,
  ChangeStoreValue: null as unknown,
  isPreviousProcedureEnabled: false,
  /** For the estimate of a single service. */
  selectedCategoryValue: null as string | null,
  selectedSubCategoryValue: null as string | null,
  selectedProcedureCodeValue: null as Procedure | null,
  selectedRadioIndex: null as number | null,
  /** The provider whom the member is about to remove. */
  delProvider: null as CareTeamProvider | null,
  idToDelete: null as string | null,
  isEmergencyContact: false,
};

export const knownSetters = {
  actionChangeCityName: 'zipCodeOrCity',
  actionChangeSOSProviderName: 'ChangeSOSProviderName',
  updateOpdWebCategoryCode: 'opdWebCategoryCode',
  setEpsCodeAndType: 'epsChoice',
  saveFindCareSearchText: 'findCareSearchText',
  smartSearchComingFrom: 'smartSearchComingFrom',
  showSmartSearch: 'isSmartSearchShown',
  changeIsEnableOutStateModel: 'isEnableOutStateModel',
  changeSearchOverlay: 'searchOverlay',
  changeIsShowingMapHeaders: 'isShowingMapHeaders',
  changeIsShowingProviderLocations: 'isShowingProviderLocations',
  changeMapReady: 'isMapReady',
  clearCategoryCodeFilter: () => ({ ChangeCategoryCodeIndex: null, opdWebCategoryCode: null }),
  clearPredictiveSearchResults: () => ({ predictiveSearch: null }),
  mriShoppableMode: () => ({ shoppableMode: 'mri_rewards' as const }),
  ctScanShoppableMode: () => ({ shoppableMode: 'ct_scan_rewards' as const }),
  actionOOSClearFinalCostFetch: () => ({ oosFinalCostFetchCount: 0 }),

  actionFirstProvider: 'StoreFirstProvider',
  actionPop: 'popProvider',
  actionChangeStoreValue: 'ChangeStoreValue',
  actionEnablePreviousProcedureButton: () => ({ isPreviousProcedureEnabled: true }),
  actionDisablePreviousProcedureButton: () => ({ isPreviousProcedureEnabled: false }),
  /** Changing one choice resets those that depend on it. */
  actionProviderProcCategorySelection: (category: string | null) => ({
    ...NO_PROCEDURE,
    selectedProviderProcCategoryValue: category,
  }),
  actionProviderProcSubCategorySelection: (subCategory: string | null) => ({
    selectedProviderProcSubCategoryValue: subCategory,
    selectedProviderProcCodeValue: null,
  }),
  actionProviderProcCodeSelection: 'selectedProviderProcCodeValue',
  changeSelectedProviderProcCodeValue: 'selectedProviderProcCodeValue',
  changeProvToProcFlow: 'provToProcFlow',
  actionCategorySelection: (category: string | null) => ({
    selectedCategoryValue: category,
    selectedSubCategoryValue: null,
    selectedProcedureCodeValue: null,
    selectedRadioIndex: null,
  }),
  actionSubCategorySelection: (subCategory: string | null) => ({
    selectedSubCategoryValue: subCategory,
    selectedProcedureCodeValue: null,
    selectedRadioIndex: null,
  }),
  actionProcedureCodeSelection: 'selectedProcedureCodeValue',
  actionSetSelectedRadioIndex: 'selectedRadioIndex',

  actionChangePeoplePickerValue: 'PeoplePickerValue',
  actionDelProviderRequest: 'delProvider',
  deleteCareProfile: ({ id }: FriendsAndFamilyMember) => ({ idToDelete: id ?? null }),
  changeIsEmergencyContact: 'isEmergencyContact',
  clearMessages: () => ({
    updateCareTeamSuccess: null,
    updateCareTeamError: null,
    deleteFavoriteProviderError: null,
    deleteFavoriteProviderSuccess: null,
    deleteCareProfileError: null,
    deleteCareProfileSuccess: null,
    careTeamUpdateSuccess: null,
    updateFavoriteProviderError: null,
    updateFavoriteProviderSuccess: null,
  }),
  clearPCPMessages: () => ({
    AddHMOSuccess: null,
    AddHMOError: null,
    AddPPOSuccess: null,
    AddPPOError: null,
  }),
} as const;

export const knownCalls = {
  getPpoInfo: {
    request: 'actionPpoInfoRequest',
    success: 'actionPpoInfoSuccess',
    failure: 'actionPpoInfoError',
    keys: ['ppoInfoFetching', 'ppoInfoSuccess', 'ppoInfoError', 'ppoInfoRequest'],
    service: findCareChoiceOperations.getPpoInfo,
  },
  getProviderStarRatingSummaries: {
    request: 'actionStarRatingSummariesRequest',
    success: 'actionStarRatingSummariesSuccess',
    failure: 'actionStarRatingSummariesFailure',
    keys: [
      'starRatingSummariesFetching',
      'starRatingSummariesSuccess',
      'starRatingSummariesError',
      'starRatingSummariesRequest',
    ],
    service: reviewOperations.getProviderStarRatingSummaries,
  },
} as const satisfies Record<string, Call>;
