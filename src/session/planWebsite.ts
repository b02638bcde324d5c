import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { pause } from '@/native/pause';
import { FORGETS_COOKIES } from '@/native/webCookies';
import { sessionOperations } from '@/services/member/session';
import { creatorOf } from '@/slices/actions';
import { ask, DONE, type FlowTools, flow, type Outcome } from '@/slices/flowMiddleware';
import { login } from './login';
import { getSession } from './tokens';

/** The cookie that opens the plan's own web pages ends after some minutes. */
const RENEWAL = 4 * 60_000;

const getSSMcookie = creatorOf<undefined>('GET_SSM_COOKIE');

let keptFor: number | undefined;

async function keep(session: number, send: FlowTools['send']) {
  while (true) {
    await pause(RENEWAL);
    if (getSession() !== session) return;
    await send(sessionOperations.ssmCookiePolling);
  }
}

/**
 * Signs the member in on the plan's website too, for as long as the session lasts. Once is enough, but in a browser, where
 * somebody in another tab may have done the same since.
 */
flow(getSSMcookie, async (_payload, { send }): Promise<Outcome> => {
  const session = getSession();
  const isKept = keptFor === session;
  if (isKept && FORGETS_COOKIES) return DONE;
  keptFor = session;
  const { status } = await send(sessionOperations.mobApi);
  if (status === 200) {
    if (!isKept) void keep(session, send);
    return DONE;
  }
  if (!isKept && keptFor === session) keptFor = undefined;
  return { ended: 'failed', failure: undefined };
});

/**
 * For pages that may show the plan's website, with whether it knows the member yet. Before sign-in there is nobody to know
 * there, and on phones it shows nobody else meanwhile.
 */
export function usePlanWebsite() {
  const store = useStore<object>();
  const isSignedIn = useSelector((root: object) => Boolean(login.read(root).accessToken));
  const [state, setState] = useState<'loading' | 'failed' | 'shown'>('loading');
  const enter = async () => {
    setState('loading');
    const { ended } = await ask(store, getSSMcookie());
    setState(ended === 'succeeded' ? 'shown' : 'failed');
  };
  const enterNow = useEffectEvent(enter);
  useEffect(() => {
    if (isSignedIn) void enterNow();
  }, [isSignedIn]);
  return { state: isSignedIn && !FORGETS_COOKIES ? state : 'shown', retry: enter } as const;
}
