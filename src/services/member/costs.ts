import { eachPresent, eachSent, onlyWith } from '../fields';
import { newId, type Operation, operationsOf, present, sent } from '../operation';
import type { Procedure } from './providers';

const { get, post } = operationsOf('member');

/** How a cost counts towards a limit, in dollars. */
export interface LimitBar {
  /** The limit. */
  max?: number;
  /** What had already counted towards it. */
  firstBar?: number;
  /** What this cost adds. */
  secondBar?: number;
}

export type Network = 'inNetwork' | 'preferredNetwork' | 'outOfNetwork';
export type LimitName = `${Network}${'Member' | 'Family'}${'Deductible' | 'OutOfPocket'}`;

export interface VisitLimit {
  /** The limited service, such as "Physical therapy". */
  service?: string;
  /** Visits or dollars, already formatted. */
  allowed?: string;
  used?: string;
}

export interface CostLimits extends Partial<Record<LimitName, LimitBar>> {
  visitLimits?: VisitLimit[];
  showInnIndv?: boolean;
  showInnFamily?: boolean;
  showOonIndv?: boolean;
  showOonFamily?: boolean;
}

/** What a visit or a procedure costs at one provider. */
export interface CostDetails extends CostLimits {
  /** What the price is for, in the member's words, if it isn't a visit to a doctor's office. */
  pricedFor?: string;
  /** The care in the member's words, if their plan never covers it. There is no price then. */
  notCovered?: string;
  /** Replaces the price if there are many: "Price depends on the scan". */
  dependsOn?: string;
  /** What the member pays. */
  estimatedCostShare?: number | null;
  totalCost?: number | null;
  planPays?: number | null;
  /** Identifies this estimate in later requests about it. */
  hash?: string;
  placeOfServiceCode?: string;
  specialistOfficeVisit?: string;
  specialistOfficeVisitLevelTwo?: string;
  specialistOfficeVisitVCSP?: string;
  /** The procedure that the member asked about. Added by the app. */
  selectedProcedure?: Procedure;
}

export interface CostRequest {
  addressKey?: string | number;
  networkType?: 'INN' | 'OON';
  partyId?: string | null;
  procedureCode?: string | null;
  providerKey?: string;
  providerType?: string;
  claimType?: string | null;
  hash?: string | null;
  addressLine1?: string;
  webOrigin?: string;
  providerDetailInd?: 'Y' | 'N';
  placeOfServiceCode?: string;
  nationalProviderNumber?: string;
  networkList?: string | null;
  applicationId?: string;
  language?: string;
  plan?: 'HMO' | 'PPO';
  personNumber?: string;
  providerParStatus?: string;
  tenantId?: string;
  /** Not sent: whether another procedure was chosen for the same provider, and which one. */
  providerToProcedure?: boolean;
  selectedProcedure?: Procedure;
}

const cost = eachSent<CostRequest>;
const orEmpty = eachPresent<CostRequest>;

export const costOperations = {
  getCostCodes: get<
    { eps: boolean },
    { costCodes?: { pcpCodes?: (string | number)[]; specialtyCodes?: (string | number)[] } }
  >('/pss/fccost/costdigital/costCodes?{tx}', 'request'),
  /** The price of a regular visit to this provider. */
  getProviderCostDetails: get<
    {
      locale: string;
      providerKey?: string;
      addressKey?: string | number;
      /** The person who needs the care. Left out for the member. */
      partyId?: string;
      /**
       * The day of the visit, such as "2026-12-28", for which the price is valid. Without it, the next visit that the
       * plan covers.
       */
      visitDate?: string;
    },
    CostDetails
  >('/pss/fccost/costdigital/providerCost?{tx}', 'request'),
  postCostDetails: post<CostRequest, CostDetails>('/pss/fccost/costdigital/costDetail', {
    addressKey: sent('addressKey'),
    networkType: 'INN',
    ...cost('partyId', 'procedureCode', 'providerKey', 'providerType', 'claimType'),
    hash: present('hash', ''),
    ...cost('addressLine1', 'webOrigin'),
    transactionId: newId,
    providerDetailInd: sent('providerDetailInd'),
    sourceSystem: 'mobile',
    ...onlyWith<CostRequest>(['nationalProviderNumber'], {
      ...orEmpty('', 'nationalProviderNumber', 'networkList'),
      ...cost('applicationId', 'language', 'plan', 'personNumber', 'providerParStatus', 'tenantId'),
    }),
  }),
  postOonCostDetails: post<CostRequest, CostDetails>('/pss/fccost/costdigital/oonCostDetail', {
    addressKey: sent('addressKey'),
    networkType: 'OON',
    ...cost('partyId', 'procedureCode', 'providerKey', 'providerType'),
    hash: present('hash', ''),
    webOrigin: sent('webOrigin'),
    transactionId: newId,
    claimType: sent('claimType'),
    sourceSystem: 'mobile',
    ...cost('placeOfServiceCode', 'addressLine1', 'nationalProviderNumber'),
  }),
} satisfies Record<string, Operation>;
