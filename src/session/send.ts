import { deviceRecord } from '@/native/device';
import { reportingChatFailures } from '@/services/chat/failureReports';
import { makeSend, type Send } from '@/services/client';
import type { BackEnd, Operation } from '@/services/operation';
import type { ServiceResponse } from '@/services/response';
import { getOnlyTransactionId } from '@/services/transaction';
import { ADDRESS_OF } from '@/services/urlConfig';
import { endOfRenewal, getSession, replaceToken, storeAccessTokenForAPI } from './tokens';

const WITHOUT_TOKEN: readonly BackEnd[] = ['login', 'registration'];

const carriesToken = ({ backEnd, withoutToken }: Operation) =>
  !withoutToken && !WITHOUT_TOKEN.includes(backEnd) && storeAccessTokenForAPI() !== undefined;

/** The member has left, and nobody else may ask or answer in their name. */
const GIVEN_UP: ServiceResponse<never> = { ok: false, problem: 'CANCEL_ERROR' };

/** Members don't notice that their token runs out: a request waits for the new one, or goes again with it, once. */
const withGoodToken =
  (send: Send): Send =>
  async (operation, request, options) => {
    if (!carriesToken(operation)) return send(operation, request, options);
    const session = getSession();
    const isOver = () => getSession() !== session;
    // Without a reason to wait a request leaves at once: what tells of a sign-out has to be faster than that.
    const renewal = endOfRenewal();
    if (renewal) await renewal;
    if (isOver()) return GIVEN_UP;

    const token = storeAccessTokenForAPI() ?? '';
    const response = await send(operation, request, options);
    if (response.status !== 401 || isOver() || !(await replaceToken(token))) return response;
    return isOver() ? GIVEN_UP : send(operation, request, options);
  };

/** Asks any back end in the member's name. */
export const makeMemberSend = (options?: { fetch?: typeof fetch }): Send =>
  reportingChatFailures(
    withGoodToken(
      makeSend({
        addressOf: backEnd => ADDRESS_OF[backEnd],
        headersOf: (backEnd): Record<string, string> => {
          const token = WITHOUT_TOKEN.includes(backEnd) ? undefined : storeAccessTokenForAPI();
          return token ? { Authorization: `Bearer ${token}` } : {};
        },
        context: () => ({ device: deviceRecord, newTransactionId: getOnlyTransactionId }),
        ...options,
      }),
    ),
  );
