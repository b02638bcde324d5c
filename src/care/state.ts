/*
 * Joins the parts of finding care into one slice, so that a search, a provider, a cost and the
 * care team share one state and one set of actions. Each part brings its first state, its setters
 * or its calls, and makeSlice builds the slice from them.
 */
import { makeSlice } from '@/slices/makeSlice';
import { careTeamCalls } from './calls/careTeamCalls';
import { careTeamSetters, careTeamState } from './calls/careTeamState';
import { choiceCalls } from './calls/choiceCalls';
import { costCalls } from './calls/costCalls';
import { estimateCalls } from './calls/estimateCalls';
import { estimateSetters, estimateState } from './calls/estimateState';
import { knownCalls, knownSetters, knownState } from './calls/knownByName';
import { placeCalls } from './calls/placeCalls';
import { providerCalls } from './calls/providerCalls';
import { providerSetters, providerState } from './calls/providerState';
import { searchCalls } from './calls/searchCalls';
import { searchSetters, searchState } from './calls/searchState';
import { soughtSetters, soughtState } from './calls/soughtState';

/**
 * Names must be unique across the parts: on a clash, the later spread silently wins. The same goes
 * for the states and setters below.
 */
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

/** State for everything from a search for care to its cost: places, providers, the care team and estimates. */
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

/**
 * Adds the slice to the global FeatureStates by interface merging. The type is derived from read,
 * so it follows new fields without an edit here.
 */
declare global {
  interface FeatureStates {
    myCareTeam: ReturnType<typeof myCareTeam.read>;
  }
}
