/*
 * Declares two slices of state for the older platform as tables of calls. Each entry ties the
 * request, success and failure actions to a service, to the three keys that hold its progress,
 * answer and error, and to the way its answer is shaped. Most entries take the inner data as it
 * is; withAll and breakdownOf reshape theirs first. The order of the keys matters, since
 * useGrowingList reads the second one to keep records visible while more load.
 */
import { type OlderClaims, type OlderClaimsSummary, olderClaimOperations } from '@/services/older/claims';
import type { Envelope, ServiceResponse } from '@/services/response';
import { makeSlice } from '@/slices/makeSlice';
import { claimCalls } from './calls/claimCalls';

/**
 * Has the shape of a member, so it can stand first among the members to choose from.
 */
const ALL = { memberId: '', memberName: 'All' };

/**
 * Two members become three entries, with "All" first. The rest of the answer passes through
 * unchanged.
 */
const withAll = ({ data }: ServiceResponse<Envelope<OlderClaims>>) => {
  // An answer without data becomes an empty list of claims, so readers of the list don't have to
  // deal with a missing one.
  const { members, ...claims } = data?.data ?? { claims: [] };
  // Without members no "All" is added, and the key is left out altogether.
  return members ? { ...claims, members: [ALL, ...members] } : claims;
};

/**
 * Turns the named sums into a list in a fixed order, with the labels as they are shown.
 */
const breakdownOf = ({ data }: ServiceResponse<Envelope<OlderClaimsSummary>>) => {
  // If the sums are missing, the list still has its five entries, each with an undefined amount,
  // so whoever shows them must allow for that.
  const sums = data?.data;
  return {
    claimsBreakDown: [
      { amount: sums?.yourDiscount, name: 'Your Discount' },
      { amount: sums?.calveraVaskaPaid, name: 'Calvera Vaska Paid' },
      { amount: sums?.yourResponsibility, name: 'Your Responsibility' },
      { amount: sums?.yourSavings, name: 'Your Savings' },
      { amount: sums?.totalBilled, name: 'Total Billed' },
    ],
  };
};

/**
 * The claims of members who aren't on the digital platform. Lists, filters and exports are calls of the
 * `claims` slice, whose answers reach both slices. The older platform's own calls store theirs only here.
 */
export const o65claims = makeSlice(
  'o65claims',
  {
    state: {},
    shared: ['clearDownloadData'],
    calls: {
      ...claimCalls,
      claimslist: {
        request: 'claimsListDataRequest',
        success: 'claimsListDataSuccess',
        failure: 'claimsListDataFailure',
        keys: ['claimsListDataFetching', 'claimsListDataSuccess', 'claimsListDataError'],
        service: olderClaimOperations.getClaimsList,
        gives: withAll,
        fails: 'problem',
      },
      claimDetail: {
        request: 'claimDetailRequest',
        success: 'claimDetailSuccess',
        failure: 'claimDetailFailure',
        keys: ['claimDetailFetching', 'claimDetailSuccess', 'claimDetailError'],
        service: olderClaimOperations.getClaimDetail,
        gives: 'innerData',
        fails: 'status',
      },
      claimsSummary: {
        request: 'claimsSummaryRequest',
        success: 'claimsSummarySuccess',
        failure: 'claimsSummaryFailure',
        keys: ['claimsSummaryFetching', 'claimsSummarySuccess', 'claimsSummaryError'],
        service: olderClaimOperations.getClaimsSummary,
        passes: '200',
        gives: breakdownOf,
        fails: 'problem',
      },
    },
  },
  { clearDownloadData: () => ({ claimDownloadSuccess: null }) },
);

/** Appeals and authorizations in a single list, as the older platform returns them. */
export const appeals = makeSlice(
  'appeals',
  {
    state: {},
    calls: {
      sendAppealsAuthRequest: {
        request: 'sendAppealsAuthRequest',
        success: 'sendAppealsAuthSuccess',
        failure: 'sendAppealsAuthFailure',
        keys: ['appealsAuthFetching', 'appealsAuthSuccess', 'appealsAuthError'],
        service: olderClaimOperations.getAppealsAuth,
        passes: '200',
        gives: 'innerData',
        fails: 'problem',
      },
      sendAppealsAuthDetailRequest: {
        request: 'sendAppealsAuthDetailRequest',
        success: 'sendAppealsAuthDetailSuccess',
        failure: 'sendAppealsAuthDetailFailure',
        keys: ['appealsAuthDetailFetching', 'appealsAuthDetailSuccess', 'appealsAuthDetailError'],
        service: olderClaimOperations.getAppealsAuthDetail,
        passes: '200',
        gives: 'innerData',
        fails: 'problem',
      },
    },
  },
  {},
);
