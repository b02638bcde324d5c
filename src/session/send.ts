import { forgetTraces } from '@/native/storage/traces';
import { reportingChatFailures } from '@/services/chat/failureReports';
import type { Send } from '@/services/client';
import type { Operation } from '@/services/operation';
import { GIVEN_UP, NOT_SENT } from '@/services/response';
import { givingWay } from './givingWay';
import { planInTurn } from './planInTurn';
import {
  endOfRenewal,
  getSession,
  isPlanAwaited,
  replaceToken,
  storeAccessTokenForAPI,
  tokenFor,
  watchWhose,
} from './tokens';

const carriesToken = ({ backEnd, withoutToken }: Operation) =>
  !withoutToken && tokenFor(backEnd) !== undefined;

/** Members don't notice that their token runs out: a request waits for the new one, or goes again with it, once. */
const withGoodToken =
  (send: Send): Send =>
  async (operation, request, options) => {
    if (!carriesToken(operation)) return send(operation, request, options);
    const isOver = watchWhose();
    // Without a reason to wait a request leaves at once: what tells of a sign-out has to be faster than that.
    const renewal = operation.goesAhead ? undefined : endOfRenewal();
    if (renewal) await renewal;
    if (isOver()) return GIVEN_UP;
    // It could answer about somebody else.
    if (isPlanAwaited() && !operation.goesAhead) return NOT_SENT;

    const token = storeAccessTokenForAPI() ?? '';
    const response = await send(operation, request, options);
    if (response.status !== 401 || isOver() || !(await replaceToken(token))) return response;
    return isOver() ? GIVEN_UP : send(operation, request, options);
  };

/** The client's code comes with the first request, after the first screen. From then on requests leave at once. */
function sendOnceLoaded(load: () => Promise<Send>): Send {
  let send: Send | undefined;
  return async (operation, request, options) => {
    const session = getSession();
    try {
      send ??= await load();
    } catch {
      return { ok: false, problem: 'NETWORK_ERROR' };
    }
    if (getSession() !== session) return GIVEN_UP;
    const response = await send(operation, request, options);
    // What fails so late stands in a browser's console, with its address.
    if (getSession() !== session) forgetTraces();
    return response;
  };
}

/** Asks any back end in the member's name. */
export const makeMemberSend = (options?: { fetch?: typeof fetch }): Send =>
  givingWay(
    reportingChatFailures(
      withGoodToken(
        planInTurn(
          sendOnceLoaded(async () => {
            const { makeMemberClient } = await import('./memberClient');
            return makeMemberClient(options);
          }),
        ),
      ),
    ),
  );
