import { deviceRecord } from '@/native/device';
import { makeSend } from '@/services/client';
import type { BackEnd } from '@/services/operation';
import { getOnlyTransactionId } from '@/services/transaction';
import { ADDRESS_OF } from '@/services/urlConfig';
import { storeAccessTokenForAPI } from './tokens';

const WITHOUT_TOKEN: readonly BackEnd[] = ['login', 'registration'];

/** Asks any back end in the member's name. */
export const makeMemberSend = (options?: { fetch?: typeof fetch }) =>
  makeSend({
    addressOf: backEnd => ADDRESS_OF[backEnd],
    headersOf: (backEnd): Record<string, string> => {
      const token = WITHOUT_TOKEN.includes(backEnd) ? undefined : storeAccessTokenForAPI();
      return token ? { Authorization: `Bearer ${token}` } : {};
    },
    context: () => ({ device: deviceRecord, newTransactionId: getOnlyTransactionId }),
    ...options,
  });
