import { makeSlice } from '@/slices/makeSlice';

/** Who signed in last since the app started. */
export const savedFor = makeSlice(
  'savedFor',
  {
    holds: 'device',
    state: { partyId: null as string | null },
    calls: {},
  },
  { changeSavedFor: 'partyId' },
);
