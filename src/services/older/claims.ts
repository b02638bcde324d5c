import { eachGiven, eachSent } from '../fields';
import type { AuthorizationFilter, AuthorizationRecord } from '../member/authorizations';
import type { ClaimDetails } from '../member/claims';
import type { Page } from '../member/page';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('older');

interface OlderClaimFilter {
  startDate?: string;
  endDate?: string;
  providerName?: string;
  memberId?: string;
  start?: number;
  end?: number;
  sortBy?: string | string[];
}

export interface OlderClaims {
  claims: Record<string, unknown>[];
  members?: { memberId: string; memberName: string }[];
}

export interface OlderClaimsSummary {
  yourDiscount: string;
  calveraVaskaPaid: string;
  yourResponsibility: string;
  yourSavings: string;
  totalBilled: string;
}

interface AppealsAndAuthorizations {
  appealList: Record<string, unknown>[];
  authorizationList: Record<string, unknown>[];
  appealCount: number;
  authorizationCount: number;
  appealStatusFilters: unknown[];
  authorizationStatusFilters: unknown[];
  appealBannerDetail?: unknown;
  authBannerDetail?: unknown;
  authBanner?: unknown;
}

export const olderClaimOperations = {
  getClaimsList: post<OlderClaimFilter, Envelope<OlderClaims>>('/claims/list', {
    ...eachGiven<OlderClaimFilter>(null, 'startDate', 'endDate', 'providerName', 'memberId'),
    ...eachSent<OlderClaimFilter>('start', 'end'),
    sortBy: ({ sortBy }) => (sortBy?.length ? sortBy : null),
  }),
  getClaimDetail: get<string, Envelope<ClaimDetails>>('/claims/detail/{claimId}'),
  getClaimsSummary: get<void, Envelope<OlderClaimsSummary>>('/claims/summary'),
  getAppealsAuth: get<void, Envelope<AppealsAndAuthorizations>>('/appealsauth/list'),
  getAppealsAuthDetail: get<string, Envelope<Record<string, unknown>>>('/appealsauth/detail/{episodeId}'),
  getAuthorizationsList: post<AuthorizationFilter, Page<AuthorizationRecord>>(
    '/appealsauth/authorizations',
    'request',
  ),
} satisfies Record<string, Operation>;
