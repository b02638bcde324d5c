import { eachPresent, eachSent } from '../fields';
import { newId, type Operation, operationsOf, present, sent } from '../operation';
import type {
  CarePath,
  ComparedEstimates,
  CompareEstimatesRequest,
  CopyEstimateRequest,
  DeleteEstimateRequest,
  EstimateEntry,
  KeptEstimates,
  PreAuth,
  PreAuthRequest,
  SelectedProvidersRequest,
  ServiceCategory,
  SessionRequest,
  SetDefaults,
  SetDefaultsRequest,
  SosCostDetail,
  SosCostRequest,
  SosHospitalPrivilegesRequest,
  SosProviderSaveRequest,
} from './estimateRecords';
import type { ProviderEntry } from './providerRecords';

const { get, post } = operationsOf('member');

const costBody = (
  networkType: 'INN' | 'OON',
  webOrigin: string,
  sourceSystem: string,
  ...which: ('setNo' | 'estimate')[]
) => ({
  partyId: present<SosCostRequest>('partyId', ''),
  networkType: present<SosCostRequest>('networkType', networkType),
  webOrigin: present<SosCostRequest>('webOrigin', webOrigin),
  transactionId: newId,
  sourceSystem: present<SosCostRequest>('sourceSystem', sourceSystem),
  ...eachPresent<SosCostRequest>('', 'carePathId', 'carePathname'),
  locale: present<SosCostRequest>('locale', 'EN'),
  ...eachPresent<SosCostRequest>('', ...which),
});

const orEmpty = eachPresent<SosHospitalPrivilegesRequest>;

/** A total of null means that there is nothing to pay. A missing total is unknown. */
const TOTALS = { keepsNulls: true };

/** The price of a care path: several services, each with a provider chosen by the member. */
export const estimateOperations = {
  getSosCategoriesRequest: get<SessionRequest, { categories?: ServiceCategory[] }>(
    '/pss/providers/soslookup/categories?{tx}',
    'request',
  ),
  getSosSubCategoriesRequest: get<SessionRequest & { category: string }, { subCategories?: string[] }>(
    '/pss/providers/soslookup/subCategories?{tx}',
    'request',
  ),
  getSosCodesRequest: get<
    SessionRequest & { category: string; subCategory?: string },
    { carePaths?: CarePath[] }
  >('/pss/providers/soslookup/carePaths?{tx}', 'request'),
  getSosPreCheckSetDefaultsRequest: post<
    { language: string; partyId?: string | null; carepathId: string },
    KeptEstimates
  >('/pss/providers/soslookup/preCheckSetDefaults?{tx}', 'request'),
  getSosSetDefaultsRequest: post<SetDefaultsRequest, SetDefaults>(
    '/pss/providers/soslookup/setDefaults?{tx}',
    'request',
  ),
  getSosPreAuthRequest: post<PreAuthRequest, PreAuth>('/pss/providers/soslookup/preAuth?{tx}', 'request'),
  getSosHospitalPrivilegesRequest: post<
    SosHospitalPrivilegesRequest,
    { hospitals?: ProviderEntry[]; totalCount?: number }
  >('/pss/providers/soslookup/getHospitalPrivileges?{tx}', {
    ...orEmpty('', 'claimNumber', 'carepathId'),
    sortType: present('sortType', 'ASCENDING'),
    ...orEmpty('', 'networkList', 'providerNumber', 'phoneNumber'),
    estimateDetails: sent('estimateDetails'),
    ...orEmpty('', 'estimate', 'setNo'),
  }),
  saveSOSProvider: post<SosProviderSaveRequest, { responseCode?: string | number }>(
    '/pss/providers/soslookup/care-path/{carepathid}/provider/{providerkey}/save?{tx}&locale={language}',
    {
      ...eachPresent<SosProviderSaveRequest>('', 'addressKey', 'claimNumber'),
      providerParStatus: present('providerParStatus', null),
      networkList: present('networkList', []),
      ...eachPresent<SosProviderSaveRequest>(false, 'isPharmacy', 'isPpnProvider'),
      ...eachPresent<SosProviderSaveRequest>('', 'saveType', 'serviceLocationId', 'estimate', 'setNo'),
    },
  ),
  getSosSelectedProvidersRequest: post<
    SelectedProvidersRequest,
    { providers?: (ProviderEntry & { providerImageUrl?: string; facilitysSpecialty?: string })[] }
  >('/pss/providers/soslookup/selectedProviders?{tx}', eachSent('language', 'setId', 'setNo', 'estimate')),
  getSosCostDetailRequest: post<SosCostRequest, SosCostDetail>(
    '/pss/fccost/sos/costdigital/costDetail',
    costBody('INN', 'digital-mobile-cqt', 'mobile', 'setNo', 'estimate'),
    TOTALS,
  ),
  postSosCalculateCostRequest: post<SosCostRequest, SosCostDetail>(
    '/pss/fccost/sos/costdigital/calculateCost',
    costBody('INN', 'digital-mobile-cqt', 'mobile', 'setNo', 'estimate'),
    TOTALS,
  ),
  getSosOONCostDetailRequest: post<SosCostRequest, SosCostDetail>(
    '/pss/fccost/sos/costdigital/oonCostDetail',
    costBody('OON', 'digital-mobile-cqt', 'mobile', 'estimate', 'setNo'),
    TOTALS,
  ),
  getSosCompareEstimatesRequest: post<CompareEstimatesRequest, ComparedEstimates>(
    '/pss/providers/soscompare/compareEstimates?{tx}',
    'request',
    TOTALS,
  ),
  getPreCheckAddEstimateRequest: post<
    { carePathId: string; locale: string; estimateDetails: readonly EstimateEntry[] },
    { canAddEstimate?: boolean }
  >('/pss/providers/soscompare/preCheckAddEstimate?{tx}', 'request'),
  getDeleteEstimateRequest: post<DeleteEstimateRequest, { responseCode?: string | number }>(
    '/pss/providers/soscompare/deleteEstimate?{tx}&partyID={partyId}&webOrigin={webOrigin}',
    {
      ...eachPresent<DeleteEstimateRequest>('', 'carepathId', 'estimate'),
      locale: present('locale', 'en'),
    },
  ),
  postSosCopyEstimate: post<CopyEstimateRequest, SetDefaults>(
    'pss/providers/soscompare/copyEstimate?{tx}&webOrigin=digital-mobile-cqt',
    {
      carepathId: present('carepathId', ''),
      locale: present('locale', 'en'),
      ...eachPresent<CopyEstimateRequest>('', 'currentEstimate', 'previousEstimate', 'previousEstimateSetNo'),
    },
  ),
} satisfies Record<string, Operation>;
