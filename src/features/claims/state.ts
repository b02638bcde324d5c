import type { ClaimsPage } from '@/services/member/claims';
import type { Creator } from '@/slices/actions';
import { flow, type Outcome } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { appealCalls } from './slice/appealCalls';
import { authorizationCalls } from './slice/authorizationCalls';
import { claimCalls } from './slice/claimCalls';

/** The member's claims, appeals and authorizations, for both generations of their screens. */
export const claims = makeSlice(
  'claims',
  {
    leavesOutNulls: true,
    state: { annualSummary: null as ClaimsPage['annualSummary'] | null },
    calls: { ...claimCalls, ...appealCalls, ...authorizationCalls },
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

/** The older lists grow: the same call as for a new list, but what is shown stays meanwhile. */
const growsBy = <Question>(more: Creator<Question>, list: Creator<Question>) =>
  flow(more, async (question, { dispatch }) => dispatch(list(question)) as Promise<Outcome>);

const { actions } = claims;
growsBy(actions.asyncNuvClaimsListRequest, actions.nuvClaimsListRequest);
growsBy(actions.asyncAppealsRequest, actions.actionAppealsRequest);
growsBy(actions.asyncAuthorizationsListRequest, actions.actionAuthorizationsListRequest);
