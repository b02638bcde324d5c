import type { Creator } from '@/framework/slices/actions';
import { flow, type Outcome } from '@/framework/slices/flowMiddleware';
import { makeSlice } from '@/framework/slices/makeSlice';
import type { ClaimsPage } from '@/services/member/claims';
import { appealCalls } from './slice/appealCalls';
import { authorizationCalls } from './slice/authorizationCalls';
import { claimCalls } from './slice/claimCalls';
import {
  appealChoices,
  authorizationChoices,
  claimChoices,
  claimListSetters,
  sorting,
} from './slice/olderLists';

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
      /** The last record that the older lists have asked for: of claims, and of appeals and authorizations. */
      end: 19,
      endValue: 19,
      ClaimSearchId: null as string | null,
      overlayVisible: false,
    },
    calls: { ...claimCalls, ...appealCalls, ...authorizationCalls },
    private: ['changeEnd'],
  },
  {
    ...claimListSetters,
    claimsListSuccess: ({ annualSummary }: ClaimsPage, held) => ({
      annualSummary: annualSummary ?? held.annualSummary,
    }),
    changeEndValue: 'endValue',

    changeAppealSelectedYearData: 'selectedAppealYearData',
    changeAppealSelectedPlanTypeData: 'selectedAppealPlanTypeData',
    changeAppealSelectedProvidersData: 'selectedAppealProvidersData',
    changeAppealSelectedStatusData: 'selectedAppealStatusData',
    changeAppealSelectedMembersData: 'selectedAppealMembersData',
    changeAppealFilterDisplayData: 'filterAppealDisplayDataSuccess',
    changeAppealSortBy: 'appealSortBy',
    actionAppealDownloadClear: () => ({ appealDownloadSuccess: null }),
    clearAppealData: () => ({ ...appealChoices, filterAppealDisplayDataSuccess: null, appealsSuccess: null }),
    clearAppealClaimData: () => ({ submitAppealSuccess: null, submitAppealFailure: null }),

    changeAuthorizationsSelectedYearData: 'selectedAuthorizationsYearData',
    changeAuthorizationsSelectedPlanTypeData: 'selectedAuthorizationsPlanTypeData',
    changeAuthorizationsSelectedProvidersData: 'selectedAuthorizationsProvidersData',
    changeAuthorizationsSelectedStatusData: 'selectedAuthorizationsStatusData',
    changeAuthorizationsSelectedMembersData: 'selectedAuthorizationsMembersData',
    changeAuthorizationsFilterDisplayData: 'filterAuthorizationsDisplayDataSuccess',
    changeAuthorizationsSortBy: 'authorizationsSortBy',
    actionAuthorizationsDownloadClear: () => ({ authorizationsDownloadSuccess: null }),
    clearAuthorizationData: () => ({
      ...authorizationChoices,
      filterAuthorizationsDisplayDataSuccess: null,
      authorizationsListSuccess: null,
    }),
  },
);

/** The older lists grow: the same call as for a new list, but what is shown stays meanwhile. */
const growsBy = <Question>(more: Creator<Question>, list: Creator<Question>) =>
  flow(more, async (question, { dispatch }) => dispatch(list(question)) as Promise<Outcome>);

const { actions } = claims;
growsBy(actions.asyncNuvClaimsListRequest, actions.nuvClaimsListRequest);
growsBy(actions.asyncAppealsRequest, actions.actionAppealsRequest);
growsBy(actions.asyncAuthorizationsListRequest, actions.actionAuthorizationsListRequest);
