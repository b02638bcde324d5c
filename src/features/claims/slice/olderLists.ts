import type { FilterDisplayData } from './filterDisplayData';

type Chosen<Section extends keyof FilterDisplayData> = FilterDisplayData[Section] | null;

/** Not sorted by this column (-1), ascending (1) or descending (0). */
type SortBy = Readonly<Record<string, -1 | 0 | 1>>;

// What members choose in the older lists stays in the slice. The newer lists keep their own question.

export const claimChoices = {
  selectedYearData: null as Chosen<'planYear'>,
  selectedPlanTypeData: null as Chosen<'planType'>,
  selectedProvidersData: null as Chosen<'providers'>,
  selectedAppealsData: null as Chosen<'appeals'>,
  selectedMembersData: null as Chosen<'members'>,
  selectedClaimsStatusData: null as Chosen<'status'>,
  claimsSortBy: { service: -1, type: -1, facility: -1, status: -1, member: -1 } as SortBy,
};

export const appealChoices = {
  selectedAppealYearData: null as Chosen<'planYear'>,
  selectedAppealPlanTypeData: null as Chosen<'planType'>,
  selectedAppealProvidersData: null as Chosen<'providers'>,
  selectedAppealStatusData: null as Chosen<'status'>,
  selectedAppealMembersData: null as Chosen<'members'>,
  appealSortBy: {
    appealDate: -1,
    type: -1,
    facility: -1,
    status: -1,
    member: -1,
    appealNumber: -1,
  } as SortBy,
};

export const authorizationChoices = {
  selectedAuthorizationsYearData: null as Chosen<'planYear'>,
  selectedAuthorizationsPlanTypeData: null as Chosen<'planType'>,
  selectedAuthorizationsProvidersData: null as Chosen<'providers'>,
  selectedAuthorizationsStatusData: null as Chosen<'status'>,
  selectedAuthorizationsMembersData: null as Chosen<'members'>,
  authorizationsSortBy: { serviceDate: -1, type: -1, facility: -1, status: -1 } as SortBy,
};

export const sorting = {
  sortItem: null as string | null,
  sortValue: null as 'asc' | 'desc' | null,
  previousSortValue: null as 'asc' | 'desc' | null,
};

/** The setters that the two slices with claims have in common. */
export const claimListSetters = {
  changeSelectedYearData: 'selectedYearData',
  changeSelectedPlanTypeData: 'selectedPlanTypeData',
  changeSelectedProvidersData: 'selectedProvidersData',
  changeSelectedAppealsData: 'selectedAppealsData',
  changeSelectedMemberData: 'selectedMembersData',
  changeSelectedClaimsStatusData: 'selectedClaimsStatusData',
  changeFilterDisplayData: 'filterDisplayDataSuccess',
  changeClaimsSortBy: 'claimsSortBy',
  changeSortItem: 'sortItem',
  changeSortValue: 'sortValue',
  changePreviousSortValue: 'previousSortValue',
  changeOverlayVisible: 'overlayVisible',
  changeClaimSearchId: 'ClaimSearchId',
  changeEnd: 'end',
  clearDownloadData: () => ({ claimDownloadSuccess: null }),
} as const;
