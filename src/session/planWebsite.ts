import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { pause } from '@/native/pause';
import { sessionOperations } from '@/services/member/session';
import { creatorOf } from '@/slices/actions';
import { type FlowTools, flow } from '@/slices/flowMiddleware';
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

/** Signs the member in on the plan's website too, once, for as long as the session lasts. */
flow(getSSMcookie, async (_payload, { send }) => {
  const session = getSession();
  if (keptFor === session) return undefined;
  keptFor = session;
  const { status } = await send(sessionOperations.mobApi);
  if (status === 200) void keep(session, send);
  else if (keptFor === session) keptFor = undefined;
  return undefined;
});

/** For pages that may show the plan's website. Before sign-in there is nobody to know there. */
export function usePlanWebsite() {
  const dispatch = useDispatch();
  const isSignedIn = useSelector((root: object) => Boolean(login.read(root).accessToken));
  useEffect(() => {
    if (isSignedIn) dispatch(getSSMcookie());
  }, [isSignedIn, dispatch]);
}
