import { makeSlice } from '@/slices/makeSlice';
import { choiceCalls } from './slice/choiceCalls';
import { placeCalls } from './slice/placeCalls';
import { providerCalls } from './slice/providerCalls';
import { searchCalls } from './slice/searchCalls';
import { searchSetters, searchState } from './slice/searchState';

const FIRST_PAGE = { startNumber: 0, endNumber: 15 };

/**
 * The search of the older pages. Its actions are those of `myCareTeam`, so one request fills both; only what it starts
 * from is different.
 */
export const findCare = makeSlice(
  'findCare',
  {
    state: {
      ...searchState,
      ...FIRST_PAGE,
      ChangeSelectedProviderType: {
        label: 'Primary Care',
        value: '01',
      } as typeof searchState.ChangeSelectedProviderType,
    },
    calls: { ...searchCalls, ...choiceCalls, ...placeCalls, ...providerCalls },
  },
  {
    ...searchSetters,
    clearAdvanceSearchFilters: () => ({ ...searchSetters.clearAdvanceSearchFilters(), ...FIRST_PAGE }),
    clearAllFilters: () => ({ ...searchSetters.clearAllFilters(), ...FIRST_PAGE }),
  },
);
