/*
 * Describes the calls about claims as data: the list and its further pages, the feature's initial
 * data, details, downloads and filter choices. Each entry links action names to state keys, and
 * most name the operation to run.
 */
import { type ClaimFilter, type ClaimsPage, claimOperations } from '@/services/member/claims';
import { featureInitOperations } from '@/services/member/featureInit';
import type { Call, StandardFailure } from '@/slices/call';
import { claimFilterData } from './filterDisplayData';

/**
 * The list's keys are as general as `payload` and `error`. `getMoreClaims` shares them on purpose;
 * another entry that used them would overwrite the list.
 */
export const claimCalls = {
  getClaimsList: {
    request: 'nuvClaimsListRequest',
    success: 'claimsListSuccess',
    failure: 'claimsListFailure',
    keys: ['fetching', 'payload', 'error', 'requestData'],
    // Picks the operation instead of running it. Without a filter the result is undefined, so no
    // operation is named; an empty filter object still gives `getClaimsList`.
    service: (question?: ClaimFilter) => question && claimOperations.getClaimsList,
  },
  getMoreClaims: {
    request: 'asyncNuvClaimsListRequest',
    success: 'claimsListSuccess',
    failure: 'claimsListFailure',
    keys: ['asyncFetchingValue', 'payload', 'error', 'requestData'],
    types: {} as { payload: ClaimFilter; result: ClaimsPage; failure: StandardFailure },
  },
  getClaimsInit: {
    request: 'actionClaimsInitRequest',
    success: 'actionClaimsInitSuccess',
    failure: 'actionClaimsInitError',
    keys: ['claimsInitFetching', 'claimsInitSuccess', 'claimsInitError', 'claimsInitRequest'],
    service: featureInitOperations.getFeatureInit,
    // Ignores what it is given and sends the same route each time, since the operation isn't
    // specific to claims. The optional parameter lets the request be made without a payload.
    sends: (_nothing?: object) => ({ classRoute: '/claims' }),
  },
  getClaimDetails: {
    request: 'actionClaimDetailsRequest',
    success: 'actionClaimDetailsSuccess',
    failure: 'actionClaimDetailsFailure',
    keys: ['claimDetailsFetching', 'claimDetailsSuccess', 'claimDetailsError', 'claimDetailsRequest'],
    service: claimOperations.getClaimDetails,
  },
  getClaimDownload: {
    request: 'actionClaimDownloadRequest',
    success: 'actionClaimDownloadSuccess',
    failure: 'actionClaimDownloadFailure',
    keys: ['claimDownloadFetching', 'claimDownloadSuccess', 'claimDownloadError'],
    service: claimOperations.getClaimDownload,
  },
  getFilterDisplayData: {
    request: 'actionFilterDisplayDataRequest',
    success: 'actionFilterDisplayDataSuccess',
    failure: 'actionFilterDisplayDataFailure',
    keys: [
      'filterDisplayDataFetching',
      'filterDisplayDataSuccess',
      'filterDisplayDataFailure',
      'requestFilterDisplayData',
    ],
    service: claimOperations.getFilterDisplayData,
    gives: claimFilterData,
  },
} as const satisfies Record<string, Call>;
