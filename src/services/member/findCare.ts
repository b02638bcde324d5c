/*
 * Describes the member service's provider searches and the two cost requests that can follow them,
 * each as a path, a request type, a response type and a rule for building what is sent. The
 * ordinary search exists twice for one request type: the GET spreads the request and fills in
 * three fields, while the POST names its body field by field. A separate POST searches out of
 * state. Search results can carry a hash, and both cost requests accept one, so the caller has to
 * carry it from one to the other. No state is kept here.
 */
import { eachPresent, eachSent, onlyWith } from '../fields';
import { given, newId, type Operation, operationsOf, present, sent } from '../operation';
import type { EstimateEntry } from './estimateRecords';
import type { ProviderEntry } from './providerRecords';

/**
 * Both builders are bound to the "member" service, so the operations below give only a path and
 * never name the service again.
 */
const { get, post } = operationsOf('member');

/** What to search for, how far away, and in which order. */
export interface ProviderSearch {
  orvStatus?: boolean;
  /** A place name, or "latitude,longitude". */
  address?: string | null;
  /** In miles. */
  searchRange?: number | string | null;
  categoryCode?: string | null;
  subCategoryCode?: string | null;
  /**
   * Takes a list or a single string. The POST search names null as its fallback, not an empty
   * list.
   */
  conditionSpecialtyList?: readonly unknown[] | string | null;
  conditionCode?: string | null;
  providerName?: string | null;
  providerNumber?: string | null;
  /**
   * The only field of the POST search built with `given` instead of `present` or `sent`; its
   * fallback is null.
   */
  providerType?: string | null;
  /**
   * The GET search turns null or a missing value into "" with `??`, so a number that is already ""
   * passes through unchanged. The POST search names the same fallback.
   */
  phoneNumber?: string | null;
  hospitalAffiliation?: string | null;
  medicalGroup?: string | null;
  providerLanguage?: string | null;
  staffLanguage?: string | null;
  gender?: string | null;
  officeHours?: string | null;
  programsList?: string | null;
  acceptingPatientsIndicator?: string | boolean | null;
  acceptsMedicaid?: string | null;
  /**
   * In the POST search the fallback is undefined, as for `isVCO` and `conditionCode`, where most
   * other optional filters fall back to null or "".
   */
  ageAcceptance?: 'adults' | 'children' | null;
  appointment?: boolean | null;
  /** "N": in person only, "Y": by video only. */
  isVCO?: 'N' | 'Y' | null;
  /** The member's networks, separated by commas. */
  networkList?: string | null;
  plan?: 'HMO' | 'PPO';
  /**
   * The GET search uses `||`, so an empty string is replaced by "MWS" just like a missing value.
   * The POST search writes "MWS" whatever is given here.
   */
  applicationId?: string;
  language?: string;
  /** The first and last result to return, counted from 1. */
  start?: number;
  /**
   * Inclusive, so a page holds end - start + 1 results: 1 to 20 is twenty results, and the next
   * page starts at 21. The POST search names null as the fallback for `end` but none for `start`.
   */
  end?: number;
  sortColumn?: string | null;
  sortType?: string | null;
  filterPpnProviders?: boolean | null;
  /**
   * Falls back to false in the POST search, whereas `filterPpnProviders` is passed on there
   * without a fallback.
   */
  filterL1Providers?: boolean;
  employerPreferredProvider?: boolean;
  isPCPTieringEligible?: boolean;
  isAdv65MedSuppPremiumSelectB?: boolean;
  isAdv65MedSuppPremiumSelectD?: boolean;
  isAdv65MedSuppSelectE?: boolean;
  isOver65VaskaMedicareSupplementSelect?: boolean;
  partyId?: string | null;
  /**
   * Leaves the POST search under the name `id`, with "" as its fallback. The GET search keeps the
   * name `personNo`.
   */
  personNo?: string | null;
  /** For a search with costs for the picked suggestion. */
  searchTerm?: { code?: string; type?: string };
  procedurecode?: string;
  claimType?: 'P' | 'I' | null;
  code?: string;
  type?: string;
  /** For a search for the provider of one service in an estimate. */
  carepathId?: string;
  estimate?: string;
  estimateDetails?: readonly EstimateEntry[];
  setNo?: string | number;
  /**
   * In the POST search this field, `webOrigin` and the two `diamond` fields form one group under
   * `onlyWith`. The four names appear there twice, as the condition and as the fields to send, so
   * a field added to the group belongs in both lists.
   */
  source?: string;
  webOrigin?: string;
  diamondProviderType?: string;
  diamondProviderSpecialty?: string;
}

/**
 * Every level is optional, so a reader needs a fallback for a missing `provider` as well as for a
 * missing list or count.
 */
export interface ProviderList {
  provider?: {
    providerList?: ProviderEntry[];
    totalCount?: number;
    /** Identifies the costs, which are still being calculated. */
    hash?: string;
  };
}

/** A search outside the plan's own state. */
export interface OutOfStateSearch {
  billingCode?: string;
  billingCodeType?: string;
  subscriberPrefix?: string;
  /**
   * Falls back to null in the body, unlike the billing codes, the prefix, the city and the state,
   * which fall back to "".
   */
  providerEntityType?: string | null;
  /** In miles. */
  radius?: number | null;
  language?: string;
  city?: string;
  state?: string;
  zipCode?: string | null;
  typeOfSearch?: string | null;
  sortBy?: 'name' | 'distance' | 'price' | null;
  sortType?: 'ASC' | 'DESC' | null;
  /**
   * Sent from the same `onlyWith` group as `sortBy` and `sortType`. Those two alone are the
   * group's condition; this field is not part of it.
   */
  hashValue?: string | null;
}

/**
 * Adds a `hashValue` beside `provider`, separate from the `hash` inside it. The out-of-state
 * search accepts a field of the same name.
 */
export interface OutOfStateList extends ProviderList {
  hashValue?: string;
  billingCode?: string;
}

export interface CostProgressRequest {
  webOrigin?: string;
  partyId?: string | null;
  /**
   * The fallback is "Individual" here, but "" in the request for the final cost.
   */
  providerType?: string | null;
  procedureCode?: string | null;
  hash?: string | null;
}

/** How many of a search's costs are known. */
export interface CostProgress {
  /**
   * Both numbers can be missing, so a caller that works out a fraction has to handle an absent or
   * zero `max` before dividing.
   */
  max?: number;
  progress?: number;
}

/**
 * The caller supplies only what varies. The network type "OOS", the empty address key and the web
 * origin are constants in the operation, so this type has no `webOrigin`, unlike the progress
 * request.
 */
export interface FinalCostRequest {
  providerKey?: string;
  partyId?: string | null;
  procedureCode?: string | null;
  hash?: string | null;
  providerType?: string | null;
  addressLine1?: string;
}

export interface FinalCost {
  providerKey?: string;
  /**
   * Null and missing both mean that there is no amount, which differs from a cost of 0, so test
   * for null rather than for a falsy value.
   */
  finalCostEstimate?: number | null;
}

/**
 * Fixes the type parameter once, so that field names passed to `or` are checked against
 * ProviderSearch. The other request types need `eachPresent` with their own type, as the
 * operations below do.
 */
const or = eachPresent<ProviderSearch>;

/** Both searches find the same providers. The second one also returns costs, and finds providers for an estimate. */
export const findCareOperations = {
  getFindCareProvidersList: get<ProviderSearch, ProviderList>('/pss/providers/search?{tx}', request => ({
    ...request,
    applicationId: request.applicationId || 'MWS',
    acceptsMedicaid: request.acceptsMedicaid ?? '',
    phoneNumber: request.phoneNumber ?? '',
  })),
  getEpsFindCareProvidersList: post<ProviderSearch, ProviderList>('/pss/providers/search', {
    ...or('', 'acceptingPatientsIndicator', 'address'),
    applicationId: 'MWS',
    ...or(null, 'conditionSpecialtyList', 'employerPreferredProvider', 'end'),
    filterPpnProviders: sent('filterPpnProviders'),
    filterL1Providers: present('filterL1Providers', false),
    ...or(
      null,
      'gender',
      'hospitalAffiliation',
      'isAdv65MedSuppPremiumSelectB',
      'isAdv65MedSuppPremiumSelectD',
      'isAdv65MedSuppSelectE',
      'isOver65VaskaMedicareSupplementSelect',
      'isPCPTieringEligible',
    ),
    language: sent('language'),
    medicalGroup: present('medicalGroup', null),
    ...eachSent<ProviderSearch>('networkList', 'officeHours', 'plan'),
    ...or(null, 'programsList', 'providerLanguage', 'providerName', 'providerNumber'),
    ...eachSent<ProviderSearch>('searchRange', 'sortColumn', 'sortType', 'staffLanguage', 'start'),
    sourceSystem: 'mobile',
    searchTerm: sent('searchTerm'),
    tenantId: 'CalveraVaska',
    transactionId: newId,
    categoryCode: present('categoryCode', ''),
    ...eachSent<ProviderSearch>('subCategoryCode', 'appointment'),
    ...or('', 'code', 'type'),
    id: present('personNo', ''),
    partyId: present('partyId', ''),
    providerType: given('providerType', null),
    procedurecode: present('procedurecode', ''),
    ...or(undefined, 'ageAcceptance', 'isVCO', 'conditionCode'),
    claimType: sent('claimType'),
    ...or('', 'acceptsMedicaid', 'phoneNumber'),
    ...eachSent<ProviderSearch>('carepathId', 'estimateDetails', 'estimate', 'setNo'),
    ...onlyWith<ProviderSearch>(
      ['source', 'webOrigin', 'diamondProviderType', 'diamondProviderSpecialty'],
      eachSent<ProviderSearch>('diamondProviderType', 'diamondProviderSpecialty', 'source', 'webOrigin'),
    ),
  }),
  getOosFindCareRequest: post<OutOfStateSearch, OutOfStateList>(
    '/pss/providers/oosprovider/oos-search?&{tx}',
    {
      ...eachPresent<OutOfStateSearch>('', 'billingCode', 'billingCodeType'),
      applicationId: 'MWS',
      subscriberPrefix: present('subscriberPrefix', ''),
      providerEntityType: present('providerEntityType', null),
      radius: present('radius', 20),
      language: sent('language'),
      ...eachPresent<OutOfStateSearch>('', 'city', 'state'),
      ...eachPresent<OutOfStateSearch>(null, 'zipCode', 'typeOfSearch'),
      sourceSystem: 'mobile',
      tenantId: 'CalveraVaska',
      transactionId: newId,
      ...onlyWith<OutOfStateSearch>(
        ['sortType', 'sortBy'],
        eachSent<OutOfStateSearch>('sortBy', 'sortType', 'hashValue'),
      ),
    },
  ),
  getCostLoader: post<CostProgressRequest, CostProgress>('/pss/fccost/costdigital/costLoader', {
    webOrigin: sent('webOrigin'),
    sourceSystem: 'mobile',
    transactionId: newId,
    partyId: present('partyId', ''),
    providerType: present('providerType', 'Individual'),
    ...eachPresent<CostProgressRequest>('', 'procedureCode', 'hash'),
  }),
  getOosFinalCostRequest: post<FinalCostRequest, FinalCost>('/pss/fccost/costdigital/finalcost', {
    ...eachPresent<FinalCostRequest>('', 'providerKey', 'partyId', 'procedureCode'),
    networkType: 'OOS',
    addressKey: '',
    providerType: present('providerType', ''),
    webOrigin: 'digital-oos-web-cqt',
    ...eachPresent<FinalCostRequest>('', 'hash', 'addressLine1'),
    sourceSystem: 'mobile',
    transactionId: newId,
  }),
} satisfies Record<string, Operation>;
