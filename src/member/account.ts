import { makeSlice } from '@/slices/makeSlice';
import { choiceCalls } from './account/choiceCalls';
import { codeCalls } from './account/codeCalls';
import { contactCalls } from './account/contactCalls';
import { paperCalls } from './account/paperCalls';
import { personCalls } from './account/personCalls';

/** What the plan knows of the member in person, and what of it they may change. */
export const myAccount = makeSlice(
  'myAccount',
  {
    state: {
      /** Tells pages that show emergency contacts of a change. */
      emergencyContactValue: null as string | null,
    },
    calls: { ...contactCalls, ...codeCalls, ...personCalls, ...choiceCalls, ...paperCalls },
    shared: ['addedOrUpdatedEmergencyContact'],
  },
  { addedOrUpdatedEmergencyContact: 'emergencyContactValue' },
);
