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

/** Members don't notice an expired token: a request waits for the new one, or is repeated with it once. */
const withGoodToken =
  (send: Send): Send =>
  async (operation, request, options) => {
    if (!carriesToken(operation)) return send(operation, request, options);
    const isOver = watchWhose();
    // Without a renewal, don't `await`: a sign-out clears the tokens right after its own requests.
    const renewal = operation.goesAhead ? undefined : endOfRenewal();
    if (renewal) await renewal;
    if (isOver()) return GIVEN_UP;
    // The back end could answer about somebody else.
    if (isPlanAwaited() && !operation.goesAhead) return NOT_SENT;

    const token = storeAccessTokenForAPI() ?? '';
    const response = await send(operation, request, options);
    if (response.status !== 401 || isOver() || !(await replaceToken(token))) return response;
    return isOver() ? GIVEN_UP : send(operation, request, options);
  };

/** The first request loads the client's code, after the first screen. From then on requests leave at once. */
function sendOnceLoaded(load: () => Promise<Send>): Send {
  let send: Send | undefined;
  return async (operation, request, options) => {
    const session = getSession();
    try {
      send ??= await load();
    } catch {
      return { ok: false, problem: 'NETWORK_ERROR' };
    }
    return getSession() === session ? send(operation, request, options) : GIVEN_UP;
  };
}

const changes = new Set<Promise<unknown>>();

/** Resolves once everything is answered that may be changing something, such as a payment. */
export const untilChanged = () => Promise.allSettled(changes);

const noting =
  (send: Send): Send =>
  (operation, request, options) => {
    const answer = send(operation, request, options);
    if (operation.verb === 'get') return answer;
    changes.add(answer);
    return answer.finally(() => changes.delete(answer));
  };

/** Asks any back end in the member's name. */
export const makeMemberSend = (options?: { fetch?: typeof fetch }): Send =>
  noting(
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
    ),
  );
