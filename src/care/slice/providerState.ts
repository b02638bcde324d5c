/*
 * Keeps the providers that the member compares, the procedures chosen and the costs seen before.
 * Those costs form a stack: actionStorePrevCostDetails puts the cost on show on top of
 * prevCostDetails, and actionPopPrevCostDetails brings the top one back. Procedures are chosen in
 * two separate chains, one at a provider and one for a single service, each running from category
 * to subcategory to code.
 */
import type { CostDetails, CostRequest } from '@/services/member/costs';
import type { ProviderEntry } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';
import type { StandardFailure } from '@/slices/call';
import type { ProviderFacts } from '../select/providerList';

/**
 * Spread into both the first state and the category setter, so a field added here starts empty and
 * is emptied again with each new category.
 */
const NO_PROCEDURE = {
  selectedProviderProcCategoryValue: null as string | null,
  selectedProviderProcSubCategoryValue: null as string | null,
  selectedProviderProcCodeValue: null as Procedure | null,
};

export const providerState = {
  ...NO_PROCEDURE,
  /** At most three, in the order in which they were picked. */
  compareProvider: [] as readonly ProviderFacts[],
  /** From whose page the member went on to the doctors there. */
  StoreFirstProvider: [] as readonly Pick<ProviderEntry, 'providerKey' | 'providerAddressKey'>[],
  popProvider: false,
  ChangeStoreValue: null as unknown,
  prevCostDetails: [] as readonly CostDetails[],
  providerToProcedureFailure: null as StandardFailure | null,
  provToProcFlow: false,
  isPreviousProcedureEnabled: false,
  /** For the estimate of a single service. */
  selectedCategoryValue: null as string | null,
  selectedSubCategoryValue: null as string | null,
  selectedProcedureCodeValue: null as Procedure | null,
  selectedRadioIndex: null as number | null,
  /** Reviews that the member has judged, by id. */
  reviewed: {} as Readonly<Record<string, true>>,
  endValue: 5,
};

/**
 * What the cost setters read from the state. Two of these fields aren't declared in providerState,
 * so its type can't be used for them.
 */
interface Costs {
  postCostDetailsSuccess: CostDetails | null;
  prevCostDetails: readonly CostDetails[];
  postCostDetailsRequest: CostRequest | null;
}

export const providerSetters = {
  addCompareProvider: 'compareProvider',
  removeCompareProvider: 'compareProvider',
  deleteAllCompareProvider: () => ({ compareProvider: [] }),
  actionFirstProvider: 'StoreFirstProvider',
  actionPop: 'popProvider',
  actionChangeStoreValue: 'ChangeStoreValue',

  // A new request removes the failure of the one before it, so that an old failure doesn't stay
  // beside a new answer.
  postCostDetailsRequest: (_request: CostRequest) => ({ providerToProcedureFailure: null }),
  /** Another procedure without a price leaves the cost on show where it is. */
  postCostDetailsFailure: (failure: StandardFailure | null, { postCostDetailsRequest }: Costs) =>
    postCostDetailsRequest?.providerToProcedure
      ? { postCostDetailsError: null, providerToProcedureFailure: failure }
      : {},
  // With knee stored and hip on show, the history becomes [knee, hip]. If no cost is on show,
  // nothing is added, which keeps null out of the history.
  actionStorePrevCostDetails: (_nothing: undefined, { postCostDetailsSuccess, prevCostDetails }: Costs) =>
    postCostDetailsSuccess ? { prevCostDetails: [...prevCostDetails, postCostDetailsSuccess] } : {},
  // Replaces the cost on show: with hip on show and [knee] stored, knee returns and the history is
  // empty. The length check matters because at(-1) of an empty array is undefined, which would
  // wipe the cost on show.
  actionPopPrevCostDetails: (_nothing: undefined, { prevCostDetails }: Costs) =>
    prevCostDetails.length
      ? { postCostDetailsSuccess: prevCostDetails.at(-1), prevCostDetails: prevCostDetails.slice(0, -1) }
      : {},
  // Leaves prevCostDetails alone, so an earlier cost can still be brought back afterwards.
  // Emptying the history takes clearPrevCostDetails as well.
  clearPostCostDetails: () => ({ postCostDetailsSuccess: null, postOonCostDetailsSuccess: null }),
  clearPrevCostDetails: () => ({ prevCostDetails: [] }),
  changeProvToProcFlow: 'provToProcFlow',
  actionEnablePreviousProcedureButton: () => ({ isPreviousProcedureEnabled: true }),
  actionDisablePreviousProcedureButton: () => ({ isPreviousProcedureEnabled: false }),
  changeSelectedProviderProcCodeValue: 'selectedProviderProcCodeValue',

  /** A choice is void once the one before it changes. */
  actionProviderProcCategorySelection: (category: string | null) => ({
    ...NO_PROCEDURE,
    selectedProviderProcCategoryValue: category,
  }),
  // The category isn't in the patch and so stays chosen; just the code below it is emptied.
  actionProviderProcSubCategorySelection: (subCategory: string | null) => ({
    selectedProviderProcSubCategoryValue: subCategory,
    selectedProviderProcCodeValue: null,
  }),
  actionProviderProcCodeSelection: 'selectedProviderProcCodeValue',
  // Empties selectedRadioIndex too, so that an index picked under the old category can't point
  // into the list of the new one.
  actionCategorySelection: (category: string | null) => ({
    selectedCategoryValue: category,
    selectedSubCategoryValue: null,
    selectedProcedureCodeValue: null,
    selectedRadioIndex: null,
  }),
  actionSubCategorySelection: (subCategory: string | null) => ({
    selectedSubCategoryValue: subCategory,
    selectedProcedureCodeValue: null,
    selectedRadioIndex: null,
  }),
  actionProcedureCodeSelection: 'selectedProcedureCodeValue',
  actionSetSelectedRadioIndex: 'selectedRadioIndex',

  setUserReviewed: 'reviewed',
  viewMoreEndValue: 'endValue',
} as const;
