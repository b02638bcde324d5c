import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { RelationshipList } from './benefits';

const { get, post } = operationsOf('member');

/** One of the plan's limits, and how much of it is used. Amounts are decimal strings. */
export interface AccumulatorRow {
  key: string;
  contentKey?: string;
  deductibleAmount?: string;
  amountSpent?: string;
  deductibleRemaining?: string;
  coinsuranceAmount?: string;
  pendingClaims?: unknown;
  isDeductibleMet?: boolean;
  isOOPMet?: boolean;
}

export interface AccumulatorGroup {
  key: string;
  contentKey?: string;
  data?: AccumulatorRow[];
}

export interface PlanVisit {
  visitName: string;
  visitsCnt: string;
  maxVisits: string;
  lastVisitedDt: string;
  networkText?: string;
  visitText?: string;
}

export interface Accumulators {
  planNumber?: string;
  planName?: string;
  benefitEffectiveDate?: string;
  lastUpdateDate?: string;
  isEmbeddedDED?: boolean;
  isEmbeddedOOP?: boolean;
  isPlusOne?: boolean;
  deductibles?: (AccumulatorGroup | null)[];
  planVisits?: PlanVisit[];
  rules?: Record<string, boolean>;
}

export interface SpendingViewRequest {
  viewType?: 'family' | 'indv';
  personNumber?: string;
  networkType?: 'INN' | 'OON';
  benefitType?: 'deductibles' | 'OOP';
}

export interface SpendingPoint {
  date: string;
  claimAmt: number;
  accumulatedClaimAmt: number;
  isDEDMet?: boolean;
  isOOPMet?: boolean;
}

export interface SpendingGraph {
  annual: SpendingPoint[];
  current_month: SpendingPoint[];
  isClaimReversed?: boolean;
}

/** What a kind of care has cost the member, with the services that it consists of or the claim that it comes from. */
export interface ServiceSpending {
  serviceName: string;
  totalCost: number;
  color?: string;
  services?: ServiceSpending[];
  claimNb?: string;
}

export interface PlanBreakdown {
  services?: ServiceSpending[];
  /** The amounts spent this year and this month, and the number of claims this year. */
  claimsSummary?: { YTD?: number; currentMonth?: number; totalClaims?: number };
}

/** Text with markup that the plan's editors show beside the member's figures. */
export interface PlanContent {
  id?: string;
  body: string;
}

export interface PlanContentRequest {
  doctype?: string;
  locale?: string;
  contentPath?: string;
  viewType?: string;
  personNo?: string;
  networkType?: string;
}

const viewFields = eachGiven<SpendingViewRequest>(
  '',
  'viewType',
  'personNumber',
  'networkType',
  'benefitType',
);

const planContent = post<PlanContentRequest, Envelope<PlanContent[]>>(
  '/benefits/contentFromPZN?{tx}',
  eachGiven('', 'doctype', 'locale', 'contentPath', 'viewType', 'personNo', 'networkType'),
);

/** How much of the plan's limits the member has used. */
export const accumulatorOperations = {
  getAccumulatorsInit: get<void, Envelope<RelationshipList>>('/benefits/accumulatorsInit?{tx}'),
  /** For one person, or for the whole contract if none is given. */
  getAccumulators: post<{ personNum?: string } | undefined, Envelope<Accumulators>>(
    '/benefits/accumulators?{tx}',
    'request',
  ),
  getAccumulatorsPlanBreakdown: post<SpendingViewRequest, Envelope<PlanBreakdown>>(
    '/benefits/planBreakdown?&{tx}',
    viewFields,
  ),
  getAccumulatorGraphData: post<SpendingViewRequest, Envelope<SpendingGraph>>(
    '/benefits/graph?&{tx}',
    viewFields,
  ),
  getPlanActivityDonutContent: planContent,
  getPlanActivityFooterContent: planContent,
  getPlanBreakdownContent: planContent,
} satisfies Record<string, Operation>;
