import type { ClaimsPage } from '@/services/member/claims';
import { growsBy } from '@/slices/growsBy';
import { makeSlice } from '@/slices/makeSlice';
import { appealCalls } from './calls/appealCalls';
import { authorizationCalls } from './calls/authorizationCalls';
import { claimCalls } from './calls/claimCalls';

/** The member's claims, appeals and authorizations, for both generations of screens. */
export const claims = makeSlice(
  'claims',
  {
    state: { annualSummary: null as ClaimsPage['annualSummary'] | null },
    calls: { ...claimCalls, ...appealCalls, ...authorizationCalls },
    shared: ['clearDownloadData'],
  },
  {
    claimsListSuccess: ({ annualSummary }: ClaimsPage, held) => ({
      annualSummary: annualSummary ?? held.annualSummary,
    }),
    clearDownloadData: () => ({ claimDownloadSuccess: null }),
    actionAppealDownloadClear: () => ({ appealDownloadSuccess: null }),
    actionAuthorizationsDownloadClear: () => ({ authorizationsDownloadSuccess: null }),
  },
);

const { actions } = claims;
growsBy(actions.asyncNuvClaimsListRequest, actions.nuvClaimsListRequest);
growsBy(actions.asyncAppealsRequest, actions.actionAppealsRequest);
growsBy(actions.asyncAuthorizationsListRequest, actions.actionAuthorizationsListRequest);
