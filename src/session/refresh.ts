import { readRefreshToken } from '@/native/loginAuthentication';
import { sessionOperations } from '@/services/member/session';
import { urlConfig } from '@/services/urlConfig';
import { ask, DONE, type FlowTools, flow, type Outcome, VOID } from '@/slices/flowMiddleware';
import { login } from './login';
import { storeAccessAndRefreshToken } from './tokenPair';
import { getRefreshTokenForAPI, getSession, type RefreshReason } from './tokens';

const { actions } = login;

async function refresh(reason: RefreshReason, tools: FlowTools): Promise<Outcome> {
  const { dispatch, getState, send } = tools;
  const session = getSession();
  const isOver = () => getSession() !== session;
  // The device's store may hold another member's token: it is for biometric sign-in alone.
  const old = (await (reason === 'biometricsLogin' ? readRefreshToken() : getRefreshTokenForAPI())) ?? '';
  if (isOver()) return VOID;
  const { clientId } = urlConfig.config;
  const { status, data } = await send(sessionOperations.requestRefreshToken, { refreshToken: old, clientId });
  if (isOver()) return VOID;
  if (status !== 200 || !data?.access_token) {
    dispatch(actions.checkRefreshTokenFailure(reason));
    return { ended: 'failed', failure: reason };
  }
  // A provider that sends no new refresh token leaves the old one valid.
  const tokens = { accessToken: data.access_token, refreshToken: data.refresh_token ?? old };
  await storeAccessAndRefreshToken(tokens, dispatch, getState());
  if (isOver()) return VOID;

  const { saveInterstitialContextRequest: context } = login.read(getState());
  if (context) await dispatch(actions.setInterstitialContext(context));
  const signIn = reason === 'biometricsLogin' ? await ask(tools, actions.requestUserInterstitial()) : DONE;
  if (isOver()) return VOID;
  dispatch(actions.checkRefreshTokenSuccess());
  return signIn;
}

let running: { session: number; end: Promise<Outcome> } | undefined;

/** Renews the tokens. Each refresh token works once, so whoever asks during a refresh gets its outcome. */
flow<RefreshReason>(actions.checkRefreshToken, (reason, tools) => {
  if (running?.session !== getSession()) running = { session: getSession(), end: refresh(reason, tools) };
  const { end } = running;
  return end.finally(() => {
    if (running?.end === end) running = undefined;
  });
});
