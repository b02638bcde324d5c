import type { CostDetails, CostRequest } from '@/services/member/costs';
import type { StandardFailure } from '@/slices/call';
import type { ProviderFacts } from '../select/providerList';

export const providerState = {
  /** At most three, in the order in which the member picked them. */
  compareProvider: [] as readonly ProviderFacts[],
  prevCostDetails: [] as readonly CostDetails[],
  providerToProcedureFailure: null as StandardFailure | null,
  /** Reviews that the member has rated, by id. */
  reviewed: {} as Readonly<Record<string, true>>,
  endValue: 5,
};

interface Costs {
  postCostDetailsSuccess: CostDetails | null;
  prevCostDetails: readonly CostDetails[];
  postCostDetailsRequest: CostRequest | null;
}

export const providerSetters = {
  addCompareProvider: 'compareProvider',
  removeCompareProvider: 'compareProvider',
  deleteAllCompareProvider: () => ({ compareProvider: [] }),

  postCostDetailsRequest: (_request: CostRequest) => ({ providerToProcedureFailure: null }),
  /** If another procedure has no price, the cost that is already shown stays. */
  postCostDetailsFailure: (failure: StandardFailure | null, { postCostDetailsRequest }: Costs) =>
    postCostDetailsRequest?.providerToProcedure
      ? { postCostDetailsError: null, providerToProcedureFailure: failure }
      : {},
  actionStorePrevCostDetails: (_nothing: undefined, { postCostDetailsSuccess, prevCostDetails }: Costs) =>
    postCostDetailsSuccess ? { prevCostDetails: [...prevCostDetails, postCostDetailsSuccess] } : {},
  actionPopPrevCostDetails: (_nothing: undefined, { prevCostDetails }: Costs) =>
    prevCostDetails.length
      ? { postCostDetailsSuccess: prevCostDetails.at(-1), prevCostDetails: prevCostDetails.slice(0, -1) }
      : {},
  clearPostCostDetails: () => ({ postCostDetailsSuccess: null, postOonCostDetailsSuccess: null }),
  clearPrevCostDetails: () => ({ prevCostDetails: [] }),

  setUserReviewed: 'reviewed',
  viewMoreEndValue: 'endValue',
} as const;
