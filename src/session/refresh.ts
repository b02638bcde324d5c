import { pause } from '@/native/pause';
import { awaitRefreshToken, readRefreshToken } from '@/native/signIn/lockedToken';
import { readCredentials } from '@/native/signIn/loginAuthentication';
import { sessionOperations } from '@/services/member/session';
import type { ServiceResponse } from '@/services/response';
import { urlConfig } from '@/services/urlConfig';
import { ask, DONE, type FlowTools, flow, type Outcome, VOID } from '@/slices/flowMiddleware';
import { login } from './login';
import { hasOnePlan } from './openedPlan';
import { postContext } from './postContext';
import { keepsSignIn, storeAccessAndRefreshToken } from './tokenPair';
import {
  awaitPlan,
  forgetReport,
  getRefreshTokenForAPI,
  getSession,
  noteRenewal,
  type RefreshReason,
  storeAccessTokenForAPI,
  userIdIn,
} from './tokens';

const { actions } = login;

/** In milliseconds, before each retry. Pages wait for the refresh, so it gives up after these. */
const PAUSES = [1000, 3000];

/** How the provider itself says no. Any other failure, such as a proxy's 403, may be temporary. */
const REFUSALS = /^(invalid_(grant|client|request|scope)|unauthorized_client|unsupported_grant_type)$/;
const isRefused = ({ data }: ServiceResponse) => REFUSALS.test(String(Object(data).error));

/** The device may store another member's token: except for biometric sign-in, only its owner may use it. */
async function findRefreshToken(reason: RefreshReason) {
  const held = getRefreshTokenForAPI();
  if (reason !== 'biometricsLogin' && held) return held;
  const isOwn = async () => (await readCredentials()) === userIdIn(storeAccessTokenForAPI() ?? '');
  return reason === 'biometricsLogin' || (await isOwn()) ? readRefreshToken() : '';
}

async function askProvider(refreshToken: string, { send }: FlowTools, isOver: () => boolean) {
  const request = { refreshToken, clientId: urlConfig.config.clientId };
  const tryOnce = async () => {
    const response = await send(sessionOperations.requestRefreshToken, request);
    const tokens = response.status === 200 && response.data?.access_token ? response.data : undefined;
    return { tokens, isRefused: isRefused(response) };
  };
  let result = await tryOnce();
  for (const time of PAUSES) {
    if (result.tokens || result.isRefused || isOver()) break;
    await pause(time);
    if (!isOver()) result = await tryOnce();
  }
  return result;
}

/** Until the back end knows which plan the new token is for, it could answer about somebody else. */
export async function namePlan(tools: Pick<FlowTools, 'dispatch' | 'getState'>): Promise<boolean> {
  const { saveInterstitialContextRequest: context, userInterstitialSuccess: lists } = login.read(
    tools.getState(),
  );
  // No plan is open yet. Opening one tells the back end.
  if (!context) return true;
  const { ended } = await postContext(tools, context);
  return ended === 'succeeded' || ended === 'void' || (lists !== null && hasOnePlan(lists));
}

async function refresh(
  reason: RefreshReason,
  tools: FlowTools,
  earlier?: Promise<unknown>,
): Promise<Outcome> {
  const { dispatch, getState } = tools;
  // An earlier refresh may still be storing the token that this sign-in needs.
  if (reason === 'biometricsLogin') await earlier;
  const session = getSession();
  const isOver = () => getSession() !== session;
  const old = await findRefreshToken(reason);
  if (isOver()) return VOID;
  const keepLate = awaitRefreshToken();
  const { tokens, isRefused: isEnd } = await askProvider(old, tools, isOver);
  if (isOver()) {
    // The old refresh token is used up: unless this one is stored, the next biometric sign-in fails.
    const isWaitedFor = keepsSignIn(getState()) && !storeAccessTokenForAPI();
    if (tokens?.refresh_token && isWaitedFor) await keepLate(tokens.refresh_token);
    return VOID;
  }
  if (!tokens) {
    // Unless the provider has refused, the session goes on, and the next request tries again.
    if (isEnd || reason === 'biometricsLogin') dispatch(actions.checkRefreshTokenFailure(reason));
    else forgetReport();
    return { ended: 'failed', failure: isEnd ? reason : 'lost' };
  }
  // A provider that sends no new refresh token leaves the old one valid.
  const pair = { accessToken: tokens.access_token, refreshToken: tokens.refresh_token ?? old };
  await storeAccessAndRefreshToken(pair, dispatch, getState());
  if (isOver()) return VOID;

  if (!(await namePlan(tools))) awaitPlan(() => namePlan(tools));
  const signIn =
    reason === 'biometricsLogin'
      ? await ask(tools, actions.requestUserInterstitial(), { isQuestion: true })
      : DONE;
  if (isOver()) return VOID;
  dispatch(actions.checkRefreshTokenSuccess());
  return signIn;
}

let running: { session: number; end: Promise<Outcome> } | undefined;

/** Renews the tokens. Each refresh token works only once, so requests during a refresh share its outcome. */
flow<RefreshReason>(actions.checkRefreshToken, (reason, tools) => {
  if (running?.session !== getSession()) {
    running = { session: getSession(), end: refresh(reason, tools, running?.end) };
    noteRenewal(running.end);
  }
  const { end } = running;
  return end.finally(() => {
    if (running?.end === end) running = undefined;
  });
});
