import type { Creator } from '@/framework/slices/actions';
import { flow, type Outcome } from '@/framework/slices/flowMiddleware';
import { makeSlice } from '@/framework/slices/makeSlice';
import type { ClaimsPage } from '@/services/member/claims';
import { appealCalls } from './slice/appealCalls';
import { authorizationCalls } from './slice/authorizationCalls';
import {
  appealChoices,
  authorizationChoices,
  claimChoices,
  claimListSetters,
  sorting,
} from './slice/choices';
import { claimCalls } from './slice/claimCalls';

/** The member's claims, appeals and authorizations, for both generations of their screens. */
export const claims = makeSlice(
  'claims',
  {
    state: {
      ...claimChoices,
      ...appealChoices,
      ...authorizationChoices,
      ...sorting,
      annualSummary: null as ClaimsPage['annualSummary'] | null,
    },
    calls: { ...claimCalls, ...appealCalls, ...authorizationCalls },
  },
  {
    ...claimListSetters,
    claimsListSuccess: ({ annualSummary }: ClaimsPage, held) => ({
      annualSummary: annualSummary ?? held.annualSummary,
    }),

    changeAppealSelectedYearData: 'selectedAppealYearData',
    changeAppealSelectedPlanTypeData: 'selectedAppealPlanTypeData',
    changeAppealSelectedProvidersData: 'selectedAppealProvidersData',
    changeAppealSelectedStatusData: 'selectedAppealStatusData',
    changeAppealSelectedMembersData: 'selectedAppealMembersData',
    actionAppealDownloadClear: () => ({ appealDownloadSuccess: null }),

    changeAuthorizationsSelectedYearData: 'selectedAuthorizationsYearData',
    changeAuthorizationsSelectedPlanTypeData: 'selectedAuthorizationsPlanTypeData',
    changeAuthorizationsSelectedProvidersData: 'selectedAuthorizationsProvidersData',
    changeAuthorizationsSelectedStatusData: 'selectedAuthorizationsStatusData',
    changeAuthorizationsSelectedMembersData: 'selectedAuthorizationsMembersData',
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
