import '@/member/plan/appStart';
import { makeMemberSend } from '@/session/send';
import { checkToken, tokenFor } from '../../sandbox/identity/tokens';
import { createSandbox } from '../../sandbox/sandbox';

const REFRESH = 'POST /auth/oauth2/access_token';

const tokens = new Map<string, string>();

/** What the identity provider gives this member: the same at every sign-in of a day, unless it is to end soon. */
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
 * What comes in the background, at a time of its own: the ID card, the member's own doctor, and what a search for care
 * begins with.
 */
const AHEAD = /\/documents\/(idCards|virtualIdCard)\b|\/lookup\/(init|locationState)\b|\/careTeams\b/;

/** What was asked for a page. */
export const askedForPage = (asked: readonly string[]) => asked.filter(call => !AHEAD.test(call));

/** The sandbox in this process. It notes who asks for what, and can refuse an answer or let it wait. */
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

  /** Whoever gives a request up waits no longer, but the request arrives all the same. */
  const fetch = (input: RequestInfo | URL, init?: RequestInit) => {
    const request = new Request(input, init);
    // On a slow computer, a short time limit may be over before the request leaves.
    if (request.signal.aborted) return Promise.reject(request.signal.reason);
    const givenUp = new Promise<never>((_resolve, reject) => {
      request.signal.addEventListener('abort', () => reject(request.signal.reason));
    });
    return Promise.race([answer(request), givenUp]);
  };

  return {
    send: makeMemberSend({ fetch }),
    /** For requests that go past the app's own client. */
    fetch,
    asked,
    /** Until the returned function is called. */
    refuse(call: string, status = 500, body?: object) {
      refused.set(call, [status, body]);
      return () => refused.delete(call);
    },
    /** The next such call is answered once the returned function is called. */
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
