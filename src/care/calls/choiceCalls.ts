/*
 * Describes as data the calls that fill the choices of a provider search: categories, filters such
 * as language or gender, common searches, links and suggestions while typing. Each entry ties a
 * request to its service operation, its two outcomes and the state keys that hold them. The
 * entries differ mainly in how they judge an answer: some add a reason in the member's language
 * when they fail, others demand a body or reject an answer that merely repeats the request. The
 * two suggestion calls share their outcomes and keys, so a page reads one place whichever back end
 * was asked.
 */
import {
  findCareChoiceOperations,
  type SuggestionRequest,
  type Suggestions,
} from '@/services/member/findCareChoices';
import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';
import { explained, isNoEcho } from './answers';

/**
 * Puts the nearest providers first. The list is copied before sorting, because sort works in place
 * and would otherwise reorder the response itself. Number makes the comparison numeric even for
 * text: distances of "10", null and "2" become 10, Infinity and 2, so the order is "2", "10",
 * null. Two providers without a distance give Infinity minus Infinity, which is NaN. Sort treats
 * that as equal, so they keep their order at the end. If there is no list, providers stays empty,
 * and the other fields pass through unchanged.
 */
const byDistance = ({ data }: ServiceResponse<Suggestions>): Suggestions => ({
  ...data,
  providers:
    data?.providers &&
    [...data.providers].sort(
      (one, other) => Number(one.distance ?? Infinity) - Number(other.distance ?? Infinity),
    ),
});

/** Both back ends store their suggestions in the same place. */
const suggested = {
  success: 'predictiveSearchSuccess',
  failure: 'predictiveSearchFailure',
  keys: [
    'predictiveSearchFetching',
    'predictiveSearch',
    'predictiveSearchError',
    'predictiveSearchRequestData',
  ],
} as const;

/** Calls for everything that can start a search or narrow it down. */
export const choiceCalls = {
  getFindCareCategoryCodes: {
    request: 'actionFindCareCategoryCodesRequest',
    success: 'actionFindCareCategoryCodesSuccess',
    failure: 'actionFindCareCategoryCodesFailure',
    keys: [
      'findCareCategoryCodesFetching',
      'findCareCategoryCodesSuccess',
      'findCareCategoryCodesFailure',
      'findCareCategoryCodesRequest',
    ],
    service: findCareChoiceOperations.getFindCareCategoryCodes,
    fails: explained,
  },
  getFindCareSubCategoryCodes: {
    request: 'actionFindCareSubCategoryCodesRequest',
    success: 'actionFindCareSubCategoryCodesSuccess',
    failure: 'actionFindCareSubCategoryCodesFailure',
    keys: [
      'findCareSubCategoryCodesFetching',
      'findCareSubCategoryCodesSuccess',
      'findCareSubCategoryCodesFailure',
      'findCareSubCategoryCodesRequest',
    ],
    service: findCareChoiceOperations.getFindCareSubCategoryCodes,
    fails: explained,
  },
  getLanguages: {
    request: 'actionGetLanguagesRequest',
    success: 'actionGetLanguagesSuccess',
    failure: 'actionGetLanguagesFailure',
    keys: ['GetLanguagesFetching', 'GetLanguagesSuccess', 'GetLanguagesError', 'GetLanguagesRequest'],
    service: findCareChoiceOperations.getLanguages,
    fails: explained,
  },
  getProviderGenderTypes: {
    request: 'actionGetGenderTypeRequest',
    success: 'actionGetGenderTypeSuccess',
    failure: 'actionGetGenderTypeFailure',
    keys: ['GetGenderTypeFetching', 'GetGenderTypeSuccess', 'GetGenderTypeError', 'genderTypRequest'],
    service: findCareChoiceOperations.getProviderGenderTypes,
    fails: explained,
  },
  getProviderOfficeHoursTypes: {
    request: 'actionGetOfficeHoursRequest',
    success: 'actionGetOfficeHoursSuccess',
    failure: 'actionGetOfficeHoursFailure',
    keys: [
      'GetOfficeHoursFetching',
      'GetOfficeHoursSuccess',
      'GetOfficeHoursError',
      'providerOfficeHoursRequest',
    ],
    service: findCareChoiceOperations.getProviderOfficeHoursTypes,
    fails: explained,
  },
  getProviderPrograms: {
    request: 'actionGetProviderProgramsRequest',
    success: 'actionGetProviderProgramsSuccess',
    failure: 'actionGetProviderProgramsFailure',
    keys: [
      'GetProviderProgramsFetching',
      'GetProviderProgramsSuccess',
      'GetProviderProgramsError',
      'providerProgramsRequest',
    ],
    service: findCareChoiceOperations.getProviderPrograms,
    fails: explained,
  },
  getProviderAcceptingPatientTypes: {
    request: 'actionGetAcceptPatientTypeRequest',
    success: 'actionGetAcceptPatientTypeSuccess',
    failure: 'actionGetAcceptPatientTypeFailure',
    keys: [
      'GetAcceptPatientTypeFetching',
      'GetAcceptPatientTypeSuccess',
      'GetAcceptPatientTypeError',
      'acceptPatientTypRequest',
    ],
    service: findCareChoiceOperations.getProviderAcceptingPatientTypes,
    fails: explained,
  },
  getQuickLinkCode: {
    request: 'actionQuickLinkCodeRequest',
    success: 'actionQuickLinkCodeSuccess',
    failure: 'actionQuickLinkCodeFailure',
    keys: [
      'quickLinkCodeFetching',
      'quickLinkCodeSuccess',
      'quickLinkCodeError',
      'actionQuickLinkCodeRequest',
    ],
    service: findCareChoiceOperations.getQuickLinkCode,
    passes: 'ok+innerData',
  },
  getSubCategoryCode: {
    request: 'actionSubCategoryRequest',
    success: 'actionSubCategorySuccess',
    failure: 'actionSubCategoryFailure',
    keys: ['subCategoryRequest', 'subCategorySuccess', 'subCategoryFailure', 'actionSubCategoryRequest'],
    service: findCareChoiceOperations.getSubCategoryCode,
    passes: 'ok+body',
  },
  getSmartSearchCategoriesRequest: {
    request: 'getSmartSearchCategoriesRequest',
    success: 'getSmartSearchCategoriesSuccess',
    failure: 'getSmartSearchCategoriesFailure',
    keys: [
      'smartSearchCategoriesFetching',
      'smartSearchCategoriesSuccess',
      'smartSearchCategoriesError',
      'getSmartSearchCategoriesRequest',
    ],
    service: findCareChoiceOperations.getSmartSearchCategoriesRequest,
    passes: isNoEcho,
  },
  getCommonSearchesRequest: {
    request: 'getCommonSearchesRequest',
    success: 'getCommonSearchesSuccess',
    failure: 'getCommonSearchesFailure',
    keys: [
      'commonSearchesFetching',
      'commonSearchesSuccess',
      'commonSearchesError',
      'getCommonSearchesRequest',
    ],
    service: findCareChoiceOperations.getCommonSearchesRequest,
    passes: isNoEcho,
  },
  getTriageConditionRequest: {
    request: 'getTriageConditionRequest',
    success: 'getTriageConditionSuccess',
    failure: 'getTriageConditionFailure',
    keys: [
      'triageConditionFetching',
      'triageConditionSuccess',
      'triageConditionError',
      'getTriageConditionRequest',
    ],
    service: findCareChoiceOperations.getTriageConditionRequest,
    passes: isNoEcho,
  },
  getFooterLinks: {
    request: 'footerLinksRequest',
    success: 'footerLinksSuccess',
    failure: 'footerLinksFailure',
    keys: ['footerLinksFetching', 'footerLinksSuccess', 'footerLinksError', 'footerLinksRequest'],
    service: findCareChoiceOperations.getFooterLinks,
    passes: 'ok+body',
  },
  getPredictiveSearch: {
    request: 'predictiveSearchRequest',
    ...suggested,
    service: findCareChoiceOperations.getPredictiveSearch,
  },
  getEpsPredictiveSearch: {
    request: 'epsPredictiveSearchRequest',
    ...suggested,
    service: findCareChoiceOperations.getEpsPredictiveSearch,
    // This back end takes the networks as a list, while the request holds them as one text with
    // commas: "A,B" is sent as ["A", "B"]. The check for an empty value matters, because splitting
    // an empty text would give a list with one empty name instead of no names. Spaces aren't
    // trimmed, so "A, B" would send " B" with its space. Taking networks out first leaves the rest
    // of the request as it was. `getPredictiveSearch` has no such step, and its answer isn't
    // sorted by distance here either.
    sends: ({ networks, ...request }: SuggestionRequest) => ({
      ...request,
      networks: networks ? networks.split(',') : [],
    }),
    gives: byDistance,
  },
} as const satisfies Record<string, Call>;
