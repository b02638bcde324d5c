import { type ContentItem, contentOperations } from '@/services/member/content';
import { dashboardOperations } from '@/services/member/dashboard';
import { eventOperations } from '@/services/member/events';
import type { Call } from '@/slices/call';
import { wordlessFailure } from './answers';

/** What the plan's editors choose for the member's home. */
export const contentCalls = {
  getAgeInContent: {
    request: 'getAgeInContentRequest',
    success: 'getAgeInContentSuccess',
    failure: 'getAgeInContentFailure',
    keys: ['AgeInContentFetching', 'AgeInContentSuccess', 'AgeInContentError', 'AgeInContentRequest'],
    service: contentOperations.getAgeInContent,
  },
  getDashboardContent: {
    request: 'getDashboardContentRequest',
    success: 'getDashboardContentSuccess',
    failure: 'getDashboardContentFailure',
    keys: [
      'dashboardContentFetching',
      'dashboardContentSuccess',
      'dashboardContentError',
      'dashboardContentRequest',
    ],
    service: dashboardOperations.getDashboardContent,
  },
  getClaimsSskyContent: {
    request: 'getClaimsSskyContentRequest',
    success: 'getClaimsSskyContentSuccess',
    failure: 'getClaimsSskyContentFailure',
    keys: [null, 'claimsSskyContentSuccess', 'claimsSskyContentError', 'claimsSskyContentRequest'],
    service: contentOperations.getClaimsSskyContent,
    gives: ({ data }): readonly ContentItem[] => data ?? [],
  },
  getPlanRenewals: {
    request: 'planRenewalRequest',
    success: 'planRenewalSuccess',
    failure: 'planRenewalFailure',
    keys: ['planRenewalFetching', 'planRenewalSuccess', 'planRenewalError'],
    service: dashboardOperations.getPlanRenewals,
  },
  postMedicareOTCRequest: {
    request: 'postMedicareOTCRequest',
    success: 'postMedicareOTCSuccess',
    failure: 'postMedicareOTCFailure',
    keys: ['medicareOTCFetching', 'medicareOTCSuccess', 'medicareOTCFailure', 'medicareOTCRequest'],
    service: dashboardOperations.postMedicareOTC,
  },
  postEventTrackingRequest: {
    request: 'postEventTrackingRequest',
    success: 'postEventTrackingSuccess',
    failure: 'postEventTrackingFailure',
    keys: ['EventTrackingFetching', 'EventTrackingSuccess', 'EventTrackingError'],
    service: eventOperations.postEventTracking,
    writes: 'sets',
    fails: wordlessFailure,
  },
} as const satisfies Record<string, Call>;
