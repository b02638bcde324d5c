import { makeSlice } from '@/slices/makeSlice';
import { careTeamCalls } from './slice/careTeamCalls';
import { careTeamSetters, careTeamState } from './slice/careTeamState';
import { choiceCalls } from './slice/choiceCalls';
import { costCalls } from './slice/costCalls';
import { estimateCalls } from './slice/estimateCalls';
import { estimateSetters, estimateState } from './slice/estimateState';
import { knownCalls, knownSetters, knownState } from './slice/knownByName';
import { placeCalls } from './slice/placeCalls';
import { providerCalls } from './slice/providerCalls';
import { providerSetters, providerState } from './slice/providerState';
import { searchCalls } from './slice/searchCalls';
import { searchSetters, searchState } from './slice/searchState';
import { soughtSetters, soughtState } from './slice/soughtState';

const calls = {
  ...searchCalls,
  ...choiceCalls,
  ...placeCalls,
  ...providerCalls,
  ...costCalls,
  ...careTeamCalls,
  ...estimateCalls,
  ...knownCalls,
};

/** Everything between a search for care and its cost: places, providers, the care team, estimates. */
export const myCareTeam = makeSlice(
  'myCareTeam',
  {
    state: {
      ...searchState,
      ...soughtState,
      ...providerState,
      ...careTeamState,
      ...estimateState,
      ...knownState,
    },
    calls,
    shared: [
      'actionMyAccountSuccess',
      'changeCurrentLocation',
      'changeFavoriteProviderFlagArray',
      'clearFavoriteProviderFlag',
      'actionChangeSelectedProviderType',
      'actionStorePrevCostDetails',
      'clearAdvanceSearchFilters',
    ],
  },
  {
    ...searchSetters,
    ...soughtSetters,
    ...providerSetters,
    ...careTeamSetters,
    ...estimateSetters,
    ...knownSetters,
  },
);

declare global {
  interface FeatureStates {
    myCareTeam: ReturnType<typeof myCareTeam.read>;
  }
}
