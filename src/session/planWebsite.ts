import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { onOtherTab, tellOtherTabs } from '@/native/page/otherTabs';
import { pause } from '@/native/pause';
import { clearWebCookies, FORGETS_COOKIES } from '@/native/storage/webCookies';
import { sessionOperations } from '@/services/member/session';
import { creatorOf } from '@/slices/actions';
import { ask, DONE, type FlowTools, flow, type Outcome, VOID } from '@/slices/flowMiddleware';
import { login } from './login';
import { getOpenPlan, getTokenOwner, getWhose, planKey } from './tokens';

/** In milliseconds. The cookie that opens the plan's own web pages expires after some minutes. */
const RENEWAL = 4 * 60_000;

const getSSMcookie = creatorOf<undefined>('GET_SSM_COOKIE');

interface Visit {
  whose: string;
  end: Promise<Outcome>;
}

/** The sign-in on the website that this tab keeps alive. */
let kept: Visit | undefined;
/** Whose cookie came last. Phones keep it until sign-out, because the back ends' own cookies must stay. */
let known: string | undefined;

/** A member may have the plans of several people open, each in its own tab. */
const visitor = () => [getTokenOwner(), planKey(getOpenPlan())].join(' ');

/** Sent before and after each answer with a cookie: the latest cookie counts in all tabs. */
const tellOthers = () => tellOtherTabs('onWebsite', visitor());

/** All tabs share one sign-in there: after another tab's, this one would show somebody else's data. */
const onGivingWay = (tell: () => void) =>
  onOtherTab('onWebsite', other => {
    if (other !== visitor()) tell();
  });
onGivingWay(() => {
  kept = undefined;
});

async function askForCookie(whose: string, send: FlowTools['send']) {
  const { status } = await send(sessionOperations.mobApi);
  if (status === 200) known = whose;
  return status === 200;
}

/**
 * Whether an answer with a cookie has come in time. A late one may have replaced the cookie of the plan that
 * is open by now, so that one is fetched again.
 */
async function isInTime(own: Visit, send: FlowTools['send']) {
  if (getWhose() === own.whose) return true;
  if (!getTokenOwner()) clearWebCookies();
  if (kept === own) kept = undefined;
  else if (kept) await askForCookie(kept.whose, send);
  return false;
}

async function keep(own: Visit, send: FlowTools['send']) {
  while (true) {
    await pause(RENEWAL);
    if (kept !== own) return;
    if (getWhose() !== own.whose) break;
    await send(sessionOperations.ssmCookiePolling);
    if (!(await isInTime(own, send))) return;
    tellOthers();
  }
  kept = undefined;
}

async function enterWebsite(own: Visit, send: FlowTools['send']): Promise<Outcome> {
  tellOthers();
  const isIn = await askForCookie(own.whose, send);
  if (!(await isInTime(own, send))) return VOID;
  if (isIn) {
    kept = own;
    tellOthers();
    void keep(own, send);
    return DONE;
  }
  if (kept === own) kept = undefined;
  return { ended: 'failed', failure: undefined };
}

/**
 * Signs the member in on the plan's website too, for as long as this plan is open. Once is enough, except in
 * a browser: another tab may have signed in there since.
 */
flow(getSSMcookie, async (_payload, { send }) => {
  const whose = getWhose();
  if (kept?.whose === whose && FORGETS_COOKIES) return kept.end;
  const own: Visit = { whose, end: Promise.resolve(VOID) };
  kept = own;
  own.end = enterWebsite(own, send);
  return own.end;
});

/** The website may still know somebody else: in a browser anybody, on a phone the plan open before. */
const mayKnowOther = () => !FORGETS_COOKIES || (known !== undefined && known !== getWhose());

/**
 * For pages that may show the plan's website: whether it knows the member yet. They wait for that only where
 * it could show somebody else's data meanwhile. Before sign-in there is nothing to wait for.
 */
export function usePlanWebsite() {
  const store = useStore<object>();
  const isSignedIn = useSelector((root: object) => Boolean(login.read(root).accessToken));
  const [waits] = useState(mayKnowOther);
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
  useEffect(() => onGivingWay(() => setState('failed')), []);
  return { state: isSignedIn && waits ? state : 'shown', retry: enter } as const;
}
