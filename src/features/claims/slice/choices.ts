import type { FilterDisplayData } from './filterDisplayData';

// What members tick in the older lists stays in the slice. The newer lists keep their own question.

type Chosen<Section extends keyof FilterDisplayData> = FilterDisplayData[Section] | null;

export const claimChoices = {
  selectedYearData: null as Chosen<'planYear'>,
  selectedPlanTypeData: null as Chosen<'planType'>,
  selectedProvidersData: null as Chosen<'providers'>,
  selectedAppealsData: null as Chosen<'appeals'>,
  selectedMembersData: null as Chosen<'members'>,
  selectedClaimsStatusData: null as Chosen<'status'>,
};

export const appealChoices = {
  selectedAppealYearData: null as Chosen<'planYear'>,
  selectedAppealPlanTypeData: null as Chosen<'planType'>,
  selectedAppealProvidersData: null as Chosen<'providers'>,
  selectedAppealStatusData: null as Chosen<'status'>,
  selectedAppealMembersData: null as Chosen<'members'>,
};

export const authorizationChoices = {
  selectedAuthorizationsYearData: null as Chosen<'planYear'>,
  selectedAuthorizationsPlanTypeData: null as Chosen<'planType'>,
  selectedAuthorizationsProvidersData: null as Chosen<'providers'>,
  selectedAuthorizationsStatusData: null as Chosen<'status'>,
  selectedAuthorizationsMembersData: null as Chosen<'members'>,
};

export const sorting = {
  sortItem: null as string | null,
  sortValue: null as 'asc' | 'desc' | null,
};

/** The setters that the two slices with claims have in common. */
export const claimListSetters = {
  changeSelectedYearData: 'selectedYearData',
  changeSelectedPlanTypeData: 'selectedPlanTypeData',
  changeSelectedProvidersData: 'selectedProvidersData',
  changeSelectedAppealsData: 'selectedAppealsData',
  changeSelectedMemberData: 'selectedMembersData',
  changeSelectedClaimsStatusData: 'selectedClaimsStatusData',
  changeSortItem: 'sortItem',
  changeSortValue: 'sortValue',
  clearDownloadData: () => ({ claimDownloadSuccess: null }),
} as const;
