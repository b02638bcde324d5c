import { deviceRecord } from '@/native/device';
import { makeSend } from '@/services/client';
import { getOnlyTransactionId } from '@/services/transaction';
import { ADDRESS_OF } from '@/services/urlConfig';
import { tokenFor } from './tokens';

/** Asks any back end in the member's name. */
export const makeMemberClient = (options?: { fetch?: typeof fetch }) =>
  makeSend({
    addressOf: backEnd => ADDRESS_OF[backEnd],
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
