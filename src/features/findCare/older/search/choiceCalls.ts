import { PHARMACIES } from '@/care/kinds/codes';
import {
  type ProviderSearchSetUp,
  providerOperations,
  type SpecialityType,
} from '@/services/older/providers';
import type { Envelope, ServiceResponse } from '@/services/response';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { inOrderOfDemand, isRecord, withWholeCategory } from './answers';
import type { OlderSearch } from './searchCalls';

const searchdataSuccess = creatorOf<ProviderSearchSetUp>('SEARCHDATA_SUCCESS');
const changeCategoryCode = creatorOf<string>('CHANGE_CATEGORY_CODE');
const sendProviderSearchRequest = creatorOf<OlderSearch>('SEND_PROVIDER_SEARCH_REQUEST');
const sendProviderSearchSuccess = creatorOf<object>('SEND_PROVIDER_SEARCH_SUCCESS');

interface SpecialityRequest {
  categoryCode?: string;
  isO65MedSuppPlan?: boolean;
  segment?: string;
}

/** After the member picks a pharmacy, the search only starts if the plan offers that kind. */
interface AdvancedRequest {
  specialtyData: SpecialityRequest;
  pharmacySearchData?: { id?: string; data: OlderSearch };
}

type Specialities = ServiceResponse<Envelope<{ planSubCategoryList?: SpecialityType[] }>>;
const STATE_GROUPS_LACK = 4;

const plain = { passes: isRecord, fails: 'problem' } as const;

const specialitiesOf = ({ data }: Specialities, { categoryCode }: SpecialityRequest) =>
  withWholeCategory(data?.data?.planSubCategoryList ?? [], categoryCode);

function searchPharmacy(
  types: readonly SpecialityType[],
  { specialtyData, pharmacySearchData }: AdvancedRequest,
) {
  if (specialtyData.categoryCode !== PHARMACIES || !pharmacySearchData) return [];
  const { id, data } = pharmacySearchData;
  const isOffered = types.some(({ subCategoryCode }) => subCategoryCode === id);
  return [isOffered ? sendProviderSearchRequest(data) : sendProviderSearchSuccess({})];
}

const languagesOf = ({
  data,
}: ServiceResponse<Envelope<{ languageList?: { value: string; label: string }[] }>>) =>
  inOrderOfDemand(data?.data?.languageList ?? []);

/** Calls for the options in the older platform's search. */
export const choiceCalls = {
  sendConfigTypeRequest: {
    request: 'sendConfigTypeRequest',
    success: 'sendConfigTypeSuccess',
    failure: 'sendConfigTypeFailure',
    keys: ['configFetching', 'configData', 'configError', 'configRequest'],
    service: providerOperations.getConfig,
    ...plain,
    gives: ({ data }): ProviderSearchSetUp => data?.data ?? {},
    after: (setUp: ProviderSearchSetUp) => [searchdataSuccess(setUp)],
  },
  sendCareTypeRequest: {
    request: 'sendCareTypeRequest',
    success: 'sendCareTypeSuccess',
    failure: 'sendCareTypeFailure',
    keys: ['careTypeFetching', 'planCategoryList', 'careTypeError', 'careTypeRequest'],
    service: providerOperations.getCareTypes,
    ...plain,
    gives: ({ data }, member: { visibilityRules?: { isStateGroup?: boolean } }) =>
      ((data?.data?.planCategoryList ?? []) as { categoryCode?: string; categoryName?: string }[]).filter(
        (_type, place) => !(member?.visibilityRules?.isStateGroup && place === STATE_GROUPS_LACK),
      ),
  },
  sendSpecialityTypeRequest: {
    request: 'sendSpecialityTypeRequest',
    success: 'sendSpecialityTypeSuccess',
    failure: 'sendSpecialityTypeFailure',
    keys: ['specialityTypeFetching', 'planSubCategoryList', 'specialityTypeError', 'specialityTypeRequest'],
    service: providerOperations.getSpecialityTypes,
    ...plain,
    sends: (request: SpecialityRequest) => request,
    gives: specialitiesOf,
    before: (_types, { categoryCode = '' }: SpecialityRequest) => [changeCategoryCode(categoryCode)],
  },
  sendAdvancedSpecialityTypeRequest: {
    request: 'sendAdvancedSpecialityTypeRequest',
    success: 'sendAdvancedSpecialityTypeSuccess',
    failure: 'sendAdvancedSpecialityTypeFailure',
    keys: ['specialityTypeFetching', 'planSubCategoryList', 'specialityTypeError', 'specialityTypeRequest'],
    service: providerOperations.getSpecialityTypes,
    ...plain,
    sends: ({ specialtyData }: AdvancedRequest) => specialtyData,
    gives: (response, { specialtyData }: AdvancedRequest) => specialitiesOf(response, specialtyData),
    before: (types: readonly SpecialityType[], request: AdvancedRequest) => [
      ...searchPharmacy(types, request),
      changeCategoryCode(request.specialtyData.categoryCode ?? ''),
    ],
  },
  sendDoctorLanguageRequest: {
    request: 'sendDoctorLanguageRequest',
    success: 'sendDoctorLanguageSuccess',
    failure: 'sendDoctorLanguageFailure',
    keys: ['doctorLanguageFetching', 'providerLanguages', 'doctorLanguageError'],
    service: providerOperations.getDoctorLanguage,
    ...plain,
    gives: languagesOf,
  },
  sendStaffLanguageRequest: {
    request: 'sendStaffLanguageRequest',
    success: 'sendStaffLanguageSuccess',
    failure: 'sendStaffLanguageFailure',
    keys: ['staffLanguageFetching', 'staffLanguages', 'staffLanguageError'],
    service: providerOperations.getStaffLanguage,
    ...plain,
    gives: languagesOf,
  },
  sendNetworkListRequest: {
    request: 'sendNetworkListRequest',
    success: 'sendNetworkListSuccess',
    failure: 'sendNetworkListFailure',
    keys: ['networkListFetching', 'pdmNetworksList', 'networkListError'],
    service: providerOperations.postNetworkList,
    ...plain,
    gives: 'response',
  },
} as const satisfies Record<string, Call>;
