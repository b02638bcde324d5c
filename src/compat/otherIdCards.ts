import { idCardOperations } from '@/services/member/idCard';
import type { ServiceResponse } from '@/services/response';
import { makeSlice } from '@/slices/makeSlice';

/** Readers always find a record here, even after a failure. */
const NO_CARD = () => ({ data: {} });

/** The card of a Medicare contract, which the plan stores separately from the member's other cards. */
export const medicareIdCard = makeSlice(
  'medicareIdCard',
  {
    state: { data: {} },
    calls: {
      getMedicareIdCard: {
        request: 'medicareIdCardRequest',
        success: 'medicareIdCardSuccess',
        failure: 'medicareIdCardFailure',
        keys: ['fetching', null, 'error'],
        service: idCardOperations.getMedicareIdCard,
        passes: '200',
        gives: 'innerData',
        fails: ({ problem = null }: ServiceResponse) => ({ problem }),
      },
    },
  },
  { medicareIdCardRequest: NO_CARD, medicareIdCardSuccess: 'data', medicareIdCardFailure: NO_CARD },
);

/** A card that other code provides. No request loads it. */
export const myidcard = makeSlice(
  'myidcard',
  {
    state: { data: {} as object | null },
    calls: {
      myIdCard: {
        request: 'myIdCardRequest',
        success: 'myIdCardSuccess',
        failure: 'myIdCardFailure',
        keys: ['fetching', null, 'error'],
        types: {} as { payload: undefined; result: object; failure: unknown },
      },
    },
  },
  { myIdCardRequest: NO_CARD, myIdCardSuccess: 'data', myIdCardFailure: NO_CARD },
);

export const isMyIdCardIn = (root: object) => myidcard.read(root).data !== null;
