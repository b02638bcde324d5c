import '@/member/plan/appStart';
import { makeMemberSend } from '@/session/send';
import { checkToken, tokenFor } from '../../sandbox/identity/tokens';
import { createSandbox } from '../../sandbox/sandbox';

const REFRESH = 'POST /auth/oauth2/access_token';

const tokens = new Map<string, string>();

/** The identity provider's tokens for this member. They stay the same for a day, unless they expire early. */
export function tokensOf(member: string, minutes = 60) {
  const name = [member, minutes, new Date().toDateString()].join();
  const accessToken = tokens.get(name) ?? tokenFor(member, minutes * 60);
  tokens.set(name, accessToken);
  return { accessToken, refreshToken: `refresh-${member}` };
}

async function refresh(request: Request) {
  if (request.headers.has('Authorization')) return new Response(null, { status: 400 });
  const body = await request.text();
  const { accessToken, refreshToken } = tokensOf(/refresh-(\w+)/.exec(body)?.[1] ?? '');
  return Response.json({ access_token: accessToken, refresh_token: refreshToken });
}

/**
 * Requests in the background, at unpredictable times: for the ID card, the member's own doctor, and the start
 * of a search for care.
 */
const AHEAD = /\/documents\/(idCards|virtualIdCard)\b|\/lookup\/(init|locationState)\b|\/careTeams\b/;

/** The requests that pages have sent. */
export const askedForPage = (asked: readonly string[]) => asked.filter(call => !AHEAD.test(call));

/** The sandbox in this process. It records who requests what, and can refuse an answer or delay it. */
export function startBackEnd() {
  const sandbox = createSandbox(checkToken);
  const asked: string[] = [];
  const refused = new Map<string, [status: number, body?: object]>();
  const held = new Map<string, Promise<void>>();

  const answer = async (request: Request) => {
    const call = `${request.method} ${new URL(request.url).pathname}`;
    const member = checkToken(request.headers.get('Authorization')?.replace('Bearer ', '') ?? '');
    asked.push(member ? `${call} for ${member}` : call);
    const pause = held.get(call);
    held.delete(call);
    await pause;
    const [status, body] = refused.get(call) ?? [];
    if (status) return new Response(body && JSON.stringify(body), { status });
    return call === REFRESH ? refresh(request) : sandbox.fetch(request);
  };

  /** Cancelling a request ends the wait for it, but it still arrives. */
  const fetch = (input: RequestInfo | URL, init?: RequestInit) => {
    const request = new Request(input, init);
    // On a slow computer, a short time limit may expire before the request is sent.
    if (request.signal.aborted) return Promise.reject(request.signal.reason);
    const givenUp = new Promise<never>((_resolve, reject) => {
      request.signal.addEventListener('abort', () => reject(request.signal.reason));
    });
    return Promise.race([answer(request), givenUp]);
  };

  return {
    send: makeMemberSend({ fetch }),
    /** For requests that don't use the app's own client. */
    fetch,
    asked,
    /** Lasts until the returned function is called. */
    refuse(call: string, status = 500, body?: object) {
      refused.set(call, [status, body]);
      return () => refused.delete(call);
    },
    /** Delays the answer to the next such call until the returned function is called. */
    hold(call: string) {
      let goOn = () => {};
      const pause = new Promise<void>(resolve => {
        goOn = resolve;
      });
      held.set(call, pause);
      return goOn;
    },
  };
}
