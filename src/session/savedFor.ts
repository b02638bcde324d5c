import { makeSlice } from '@/slices/makeSlice';

/** Whose data the device has saved. It is deleted when somebody else signs in. */
export const savedFor = makeSlice(
  'savedFor',
  {
    holds: 'device',
    state: { partyId: null as string | null },
    calls: {},
  },
  { changeSavedFor: 'partyId' },
);
