import { eachPresent } from '../fields';
import { newId, type Operation, operationsOf, present, sent } from '../operation';
import type { CostLimits } from './costs';
import type { ProviderEntry } from './providerRecords';

const { get, post } = operationsOf('member');

/** One of the estimates that a member keeps for a care path: "A", "B" and so on. */
export interface EstimateEntry {
  estimate: string;
  /** Its number at the back end. */
  setNo: string | number;
}

export type Availability = 'AVAILABLE' | 'PARTIALLY_AVAILABLE' | 'NOT_AVAILABLE';

interface SessionRequest {
  language: string;
  sessionId?: string | null;
}

/** `category` is the text that the member reads. */
export interface ServiceCategory {
  category: string;
  /** An area of the body is to be chosen too. */
  availableOptions?: boolean;
}

export interface CarePath {
  /** Its name. */
  value: string;
  setId: string;
}

export interface CarePathService {
  carePathServiceHeader?: {
    displayTag?: string;
    /** Its place in the path; none for services that are apart. */
    navigationOrder?: string | number | null;
    /** Names the service when a provider is chosen for it. */
    claimNumber?: string;
  };
  /** Whom the member chose. */
  providerDetails?: ProviderEntry | null;
}

/** An estimate as it stands: the services of its care path, and who provides them. */
export interface SetDefaults {
  carePathHeader?: { carePathId?: string; carePathName?: string };
  carePathServices?: CarePathService[];
  setNo?: string | number;
  estimate?: string;
  allSelected?: boolean;
}

export interface SetDefaultsRequest extends SessionRequest {
  partyId?: string | null;
  setId: string;
  estimate: string;
}

export interface KeptEstimates {
  listOfEstimates?: string[];
  estimateDetails?: EstimateEntry[];
}

export interface SosCostRequest {
  partyId?: string | null;
  networkType?: 'INN' | 'OON';
  webOrigin?: string;
  sourceSystem?: string;
  carePathId?: string;
  carePathname?: string;
  locale?: string;
  setNo?: string | number;
  estimate?: string;
  /** Never sent. */
  procedureCode?: '';
  claimType?: null;
}

export interface ProcedureLine {
  procedureCode?: string;
  procedureDescription?: string;
  qty?: number;
  totalCostProcedureCodes?: number;
  costAvailabilityStatus?: Availability;
}

export interface ProcedureEstimate {
  displayTag?: string;
  providerDisplayName?: string;
  estimatedCost?: number;
  procedures?: ProcedureLine[];
}

/** The price of a whole care path. Below 0: not known. */
export interface SosCostDetail extends CostLimits {
  visitEstimatedCostTotal?: number | null;
  costAvailability?: { status?: Availability };
  procedureEstimates?: ProcedureEstimate[];
  carepathId?: string;
}

export interface ComparedEstimate extends EstimateEntry {
  visitEstimatedCostTotal?: number | null;
  costAvailability?: { status?: Availability };
  procedureEstimates?: ProcedureEstimate[];
}

/** The first cell of a row names the service, the others tell of one estimate each. */
export interface ComparedService {
  claimDisplayname?: string;
  providerDisplayName?: string;
  isPpnProvider?: boolean;
  claimServiceTotal?: number;
  costAvailabilityStatus?: Availability;
  costSummary?: { estimatedCost?: string };
  costAvailability?: { status?: Availability };
}

export interface ComparedEstimates {
  isIdentical?: boolean;
  estimates?: ComparedEstimate[];
  services?: ComparedService[][];
}

export interface CompareEstimatesRequest {
  partyId?: string | null;
  webOrigin: string;
  carePathId: string;
  networkType: 'INN';
  locale: string;
  estimateDetails: readonly EstimateEntry[];
}

export interface CopyEstimateRequest {
  carepathId?: string;
  locale?: string;
  currentEstimate?: string;
  previousEstimate?: string;
  previousEstimateSetNo?: string | number;
}

export interface DeleteEstimateRequest {
  carepathId?: string;
  partyId?: string | null;
  webOrigin: string;
  locale?: string;
  estimate?: string;
}

export interface PreAuthRequest {
  claimNumber: string;
  carePathId: string;
  estimate: string;
  setNo: string | number;
  estimateDetails: readonly EstimateEntry[];
}

/** What a search for providers of a service has to ask for. */
export interface PreAuth {
  isHospitalPrivileges?: boolean;
  categoryCode?: string;
  subCategoryCode?: string;
  diamondProviderType?: string;
  diamondProviderSpecialty?: string;
  source?: string;
}

/** The hospitals where the chosen doctor may treat. */
export interface SosHospitalPrivilegesRequest {
  claimNumber?: string;
  carepathId?: string;
  sortType?: 'ASCENDING' | 'DESCENDING';
  networkList?: readonly string[];
  providerNumber?: string;
  phoneNumber?: string;
  estimateDetails?: readonly EstimateEntry[];
  estimate?: string;
  setNo?: string | number;
  language?: string;
}

export interface SosProviderSaveRequest {
  carepathid: string;
  providerkey: string;
  language: string;
  addressKey?: string | number;
  claimNumber?: string;
  providerParStatus?: string | null;
  networkList?: readonly unknown[];
  isPharmacy?: boolean;
  isPpnProvider?: boolean;
  saveType?: string;
  serviceLocationId?: string;
  estimate?: string;
  setNo?: string | number;
}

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

/** The price of a care path: several services, each with a provider of the member's choice. */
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
    { language: string; setId: string; setNo: string | number; estimate: string },
    { providers?: (ProviderEntry & { providerImageUrl?: string; facilitysSpecialty?: string })[] }
  >('/pss/providers/soslookup/selectedProviders?{tx}', 'request'),
  getSosCostDetailRequest: post<SosCostRequest, SosCostDetail>(
    '/pss/fccost/sos/costdigital/costDetail',
    costBody('INN', 'digital-web-cqt', 'web', 'setNo', 'estimate'),
  ),
  postSosCalculateCostRequest: post<SosCostRequest, SosCostDetail>(
    '/pss/fccost/sos/costdigital/calculateCost',
    costBody('INN', 'digital-mobile-cqt', 'mobile', 'setNo', 'estimate'),
  ),
  getSosOONCostDetailRequest: post<SosCostRequest, SosCostDetail>(
    '/pss/fccost/sos/costdigital/oonCostDetail',
    costBody('OON', 'digital-mobile-cqt', 'mobile', 'estimate', 'setNo'),
  ),
  getSosCompareEstimatesRequest: post<CompareEstimatesRequest, ComparedEstimates>(
    '/pss/providers/soscompare/compareEstimates?{tx}',
    'request',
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
