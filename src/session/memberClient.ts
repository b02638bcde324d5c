import { deviceRecord } from '@/native/device';
import { makeSend } from '@/services/client';
import { getOnlyTransactionId } from '@/services/transaction';
import { BACK_ENDS } from '@/services/urlConfig';
import { tokenFor } from './tokens';

/** Asks any back end in the member's name. */
export const makeMemberClient = (options?: { fetch?: typeof fetch }) =>
  makeSend({
    addressOf: backEnd => BACK_ENDS[backEnd].address,
    headersOf: (backEnd): Record<string, string> => {
      const token = tokenFor(backEnd);
      return {
        ...(backEnd === 'registration' && { SOURCE_SYSTEM: 'mobile' }),
        ...(token && { Authorization: `Bearer ${token}` }),
      };
    },
    context: () => ({ device: deviceRecord, newTransactionId: getOnlyTransactionId }),
    ...options,
  });
