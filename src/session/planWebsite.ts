import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { onOtherTab, tellOtherTabs } from '@/native/otherTabs';
import { pause } from '@/native/pause';
import { clearWebCookies, FORGETS_COOKIES } from '@/native/webCookies';
import { sessionOperations } from '@/services/member/session';
import { creatorOf } from '@/slices/actions';
import { ask, DONE, type FlowTools, flow, type Outcome, VOID } from '@/slices/flowMiddleware';
import { login } from './login';
import { getOpenPlan, getTokenOwner, getWhose, planKey } from './tokens';

/** The cookie that opens the plan's own web pages ends after some minutes. */
const RENEWAL = 4 * 60_000;

const getSSMcookie = creatorOf<undefined>('GET_SSM_COOKIE');

/** The sign-in there that this tab keeps open. */
let kept: { whose: string } | undefined;

/** One member may have the plans of several people open, each in a tab. */
const visitor = () => [getTokenOwner(), planKey(getOpenPlan())].join(' ');

/** Before and after each answer with a cookie: the last one to come counts in all tabs. */
const tellOthers = () => tellOtherTabs('onWebsite', visitor());

async function keep(own: typeof kept, send: FlowTools['send']) {
  while (true) {
    await pause(RENEWAL);
    if (kept !== own || getWhose() !== own?.whose) return;
    await send(sessionOperations.ssmCookiePolling);
    tellOthers();
  }
}

/** A browser knows one visitor there. Whoever was there before would read what is the other's. */
const onGivingWay = (tell: () => void) =>
  onOtherTab('onWebsite', other => {
    if (other !== visitor()) tell();
  });
onGivingWay(() => {
  kept = undefined;
});

/**
 * Signs the member in on the plan's website too, for as long as this plan is open. Once is enough, but in a browser, where
 * somebody in another tab may have done the same since.
 */
flow(getSSMcookie, async (_payload, { send }): Promise<Outcome> => {
  const whose = getWhose();
  if (kept?.whose === whose && FORGETS_COOKIES) return DONE;
  const own = { whose };
  kept = own;
  tellOthers();
  const { status } = await send(sessionOperations.mobApi);
  if (getWhose() !== whose) {
    // This cookie has come too late, maybe in place of the one for the plan that is open by now.
    clearWebCookies();
    if (kept === own) kept = undefined;
    else if (kept) await send(sessionOperations.mobApi);
    return VOID;
  }
  if (status === 200) {
    tellOthers();
    void keep(own, send);
    return DONE;
  }
  if (kept === own) kept = undefined;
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
  useEffect(() => onGivingWay(() => setState('failed')), []);
  return { state: isSignedIn && !FORGETS_COOKIES ? state : 'shown', retry: enter } as const;
}
