import { contentOperations } from '@/services/member/content';
import type { ServiceResponse } from '@/services/response';
import { makeSlice } from '@/slices/makeSlice';

/** Readers always find a record here, even after a failure. */
const NOTHING = () => ({ data: {} });

/** The older platform's state for its support pages. */
export const support = makeSlice(
  'support',
  {
    state: { data: {} as object | null },
    calls: {
      support: {
        request: 'supportRequest',
        success: 'supportSuccess',
        failure: 'supportFailure',
        keys: ['fetching', null, 'error'],
        service: contentOperations.getSupport,
        passes: ({ status }: ServiceResponse) => String(status) === '200',
        gives: 'innerData',
        fails: 'problem',
      },
    },
  },
  { supportRequest: NOTHING, supportSuccess: 'data', supportFailure: NOTHING },
);

export const isSupportIn = (root: object) => support.read(root).data !== null;
