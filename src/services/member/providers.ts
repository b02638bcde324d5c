/*
 * Looks up one provider's details, compares several providers, and finds the procedures whose
 * price can be estimated. The procedure lookups run in steps: a chosen category is needed to ask
 * for subcategories, and both are needed to ask for procedure codes. Each step exists in two
 * forms, a get without a provider and a post that names one. Field maps shared by several
 * operations are declared once above them, so changing one changes every request that uses it.
 */
import { eachPresent, eachSent } from '../fields';
import { newId, type Operation, operationsOf, present, sent } from '../operation';
import type { ProviderDetailsRecord } from './providerRecords';

const { get, post } = operationsOf('member');

export interface ProviderDetailsRequest {
  providerKey?: string | null;
  /** 0 is a valid key. -1 stands for any known address. */
  addressKey?: string | number | null;
  /**
   * Goes out under the name `plan` in both details requests.
   */
  planCode?: 'HMO' | 'PPO' | null;
  networkList?: string | null;
  applicationId?: string | null;
  language?: string;
  /** The place for which the member searches. */
  address?: string;
}

export interface ProviderDetails {
  provider?: ProviderDetailsRecord;
}

/**
 * Both keys are text here, while ProviderDetailsRequest also takes a numeric address key. A number
 * has to be converted first, and 0 must become "0" rather than be dropped as empty.
 */
interface ComparedKey {
  providerKey: string;
  addressKey: string;
}

export interface CompareRequest {
  plan: 'HMO' | 'PPO';
  applicationId: 'MWS';
  language: string;
  providerType: 'provider' | 'pharmacy' | 'hospital';
  compareType: 'provider';
  /** The person who needs the care. Left out for the member. */
  partyId?: string;
  procedureCode?: string;
  hash?: string;
  retail?: true;
  /**
   * Numbered fields instead of a list, so one request holds at most three providers.
   */
  provider1?: ComparedKey & { networkList?: string };
  provider2?: ComparedKey & { networkList?: string };
  provider3?: ComparedKey & { networkList?: string };
}

export interface OutOfStateCompareRequest {
  applicationId: 'MWS';
  language: string;
  compareType: 'provider';
  /**
   * This and the procedure code may be null but can't be left out, unlike the optional fields of
   * CompareRequest.
   */
  hashValue: string | null;
  procedureCode: string | null;
  providers: (ComparedKey & { providerType: string; addressLine1: string })[];
}

/** The providers in the order in which the member picked them. */
export interface ComparedProviders {
  providers?: (ProviderDetailsRecord & { costDetails?: ComparedCost[] })[];
}

interface ComparedCost {
  title: string;
  description?: string;
  amount?: string;
}

/**
 * Keeps 0, which a plain `||` would lose: 0 stays 0, -1 stays -1, "12" stays "12", while null,
 * undefined and "" all become "".
 */
const addressKey = ({ addressKey: key }: ProviderDetailsRequest) => key || (key === 0 ? 0 : '');

export const providerOperations = {
  getProviderDetails: get<ProviderDetailsRequest, ProviderDetails>(
    '/pss/providers/search/{providerKey}?{tx}',
    {
      plan: sent('planCode'),
      addressKey,
      applicationId: 'MWS',
      // An empty string also falls back to "EN", not just a missing language.
      language: ({ language }) => language || 'EN',
      networkList: sent('networkList'),
    },
  ),
  getEpsProviderDetails: post<ProviderDetailsRequest, ProviderDetails>(
    '/pss/providers/search/{providerKey}',
    {
      providerKey: sent('providerKey'),
      plan: sent('planCode'),
      addressKey,
      applicationId: present('applicationId', null),
      ...eachSent<ProviderDetailsRequest>('language', 'networkList'),
      sourceSystem: 'mobile',
      tenantId: 'CalveraVaska',
      transactionId: newId,
      address: sent('address'),
    },
  ),
  postCompareProviders: post<CompareRequest, ComparedProviders>('/pss/providers/compare?{tx}', 'request'),
  postOosCompareProviders: post<OutOfStateCompareRequest, ComparedProviders>(
    '/pss/providers/oosprovider/compare?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;

export interface ProceduresRequest {
  providerId?: string;
  addressKey?: string | number;
  primarySpecialtyId?: string | null;
  category?: string | null;
  subCategory?: string | null;
}

/** An entry in a list of choices. Its value is sent in the next request. */
export interface Option {
  label: string;
  value: string;
}

export interface Procedure {
  label: string;
  type?: string;
  /**
   * An object, unlike the plain string of Option, because a code can come with the category and
   * subcategory it belongs to.
   */
  value: { code: string; category?: string; subCategory?: string };
}

const provider = eachSent<ProceduresRequest>('providerId', 'addressKey');
/**
 * The language is fixed because ProceduresRequest has no field for it. Spread last in the three
 * posts, these two values would win over a field of the same name.
 */
const asked = { language: 'EN', webOrigin: 'digital-web-cqt' };
/**
 * Sets the type argument without calling the function. The posts below pass "" and then one more
 * name at each step: the specialty for categories, plus the category for subcategories, plus the
 * subcategory for codes.
 */
const orEmpty = eachPresent<ProceduresRequest>;

/** The procedures whose price can be estimated, for one provider or for any. Each list leads to the next. */
export const procedureOperations = {
  getCategoriesRequest: get<object, { categories?: Option[] }>(
    '/pss/providers/oosprovider/lookup-search/getCategories?{tx}',
  ),
  /** The request is the category itself. */
  getSubCategoriesRequest: get<string, { subCategories?: Option[] }>(
    '/pss/providers/oosprovider/lookup-search/getSubCategories?{tx}&category={category}',
  ),
  getProcedureCodesRequest: get<{ category: string; subCategory: string }, { procedureCodes?: Procedure[] }>(
    '/pss/providers/oosprovider/lookup-search/getProcedureCodes?{tx}',
    eachSent('category', 'subCategory'),
  ),
  getProviderProcCategoriesRequest: post<ProceduresRequest, { categories?: Option[] }>(
    '/pss/providers/oosprovider/lookup-search/providerProcCat?&{tx}',
    { ...provider, ...orEmpty('', 'primarySpecialtyId'), ...asked },
  ),
  getProviderProcSubCategoriesRequest: post<ProceduresRequest, { subCategories?: Option[] }>(
    '/pss/providers/oosprovider/lookup-search/providerProcSubCat?&{tx}',
    { ...provider, ...orEmpty('', 'primarySpecialtyId', 'category'), ...asked },
  ),
  getProviderProcCodesRequest: post<ProceduresRequest, { procedureCodes?: Procedure[] }>(
    '/pss/providers/oosprovider/lookup-search/providerProcedureCodes?&{tx}',
    { ...provider, ...orEmpty('', 'primarySpecialtyId', 'category', 'subCategory'), ...asked },
  ),
} satisfies Record<string, Operation>;
