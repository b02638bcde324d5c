import type { CostLimits } from './costs';
import type { ProviderEntry } from './providerRecords';

/** One of the estimates that a member keeps for a care path: "A", "B" and so on. */
export interface EstimateEntry {
  estimate: string;
  /** Its number in the back end. */
  setNo: string | number;
}

export type Availability = 'AVAILABLE' | 'PARTIALLY_AVAILABLE' | 'NOT_AVAILABLE';

export interface SessionRequest {
  language: string;
  sessionId?: string | null;
}

/** `category` is the text shown to the member. */
export interface ServiceCategory {
  category: string;
  /** The member must also choose an area of the body. */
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
    /** Its position in the path. Separate services have none. */
    navigationOrder?: string | number | null;
    /** Identifies the service when a provider is chosen for it. */
    claimNumber?: string;
  };
  /** The provider whom the member chose. */
  providerDetails?: ProviderEntry | null;
}

/** The current state of an estimate: the services of its care path, and who provides them. */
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

/**
 * The back end knows which providers the member has chosen, so requests don't name them. With another choice, the same
 * request is another question, though.
 */
interface AboutChoice {
  /** How many choices were made before. Not sent. */
  choices?: number;
}

export interface SosCostRequest extends AboutChoice {
  partyId?: string | null;
  networkType?: 'INN' | 'OON';
  webOrigin?: string;
  sourceSystem?: string;
  carePathId?: string;
  carePathname?: string;
  locale?: string;
  setNo?: string | number;
  estimate?: string;
  /** Always left out. */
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

/** The price of a whole care path. A negative price is unknown. */
export interface SosCostDetail extends CostLimits {
  visitEstimatedCostTotal?: number | null;
  costAvailability?: { status?: Availability };
  procedureEstimates?: ProcedureEstimate[];
  carepathId?: string;
}

export interface ComparedEstimate extends EstimateEntry, CostLimits {
  visitEstimatedCostTotal?: number | null;
  costAvailability?: { status?: Availability };
  procedureEstimates?: ProcedureEstimate[];
}

/** The first cell of a row names the service. Each of the others is about one estimate. */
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

/** The parameters for a search for providers of a service. */
export interface PreAuth {
  isHospitalPrivileges?: boolean;
  categoryCode?: string;
  subCategoryCode?: string;
  diamondProviderType?: string;
  diamondProviderSpecialty?: string;
  source?: string;
}

/** The hospitals where the chosen doctor may treat patients. */
export interface SosHospitalPrivilegesRequest extends AboutChoice {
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

export interface SelectedProvidersRequest extends AboutChoice {
  language: string;
  setId: string;
  setNo: string | number;
  estimate: string;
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
