import { planOperations } from '@/services/member/plan';
import { makeSlice } from '@/slices/makeSlice';

/** The member's plan and who else is on it, for pages of the older platform. */
export const myplan = makeSlice(
  'myplan',
  {
    state: {},
    calls: {
      myplan: {
        request: 'myplanRequest',
        success: 'myplanSuccess',
        failure: 'myplanFailure',
        keys: ['fetching', 'data', 'error'],
        service: planOperations.getPlan,
        gives: 'innerData',
        fails: 'problem',
      },
      myplanDependents: {
        request: 'myplanRequestfordependents',
        success: 'myplanSuccessfordependents',
        failure: 'myplanFailurefordependents',
        keys: ['dependentsFetching', 'dependents', 'dependentsError'],
        service: planOperations.getPlanDependents,
        gives: 'innerData',
        fails: 'problem',
      },
    },
  },
  {},
);
