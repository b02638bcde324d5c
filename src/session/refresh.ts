import type { Dispatch } from '@reduxjs/toolkit';
import { flow } from '@/framework/slices/flowMiddleware';
import { readRefreshToken } from '@/native/loginAuthentication';
import { sessionOperations } from '@/services/member/session';
import { urlConfig } from '@/services/urlConfig';
import { login } from './login';
import { storeAccessAndRefreshToken } from './tokenPair';
import { getRefreshTokenForAPI, type RefreshReason } from './tokens';

const { actions } = login;

let running: Promise<unknown> | null = null;

/** Renews the tokens. Two refreshes at once would end the session, so a second one waits for the first. */
flow<RefreshReason>(actions.checkRefreshToken, async (reason, { dispatch, getState, send, isCurrent }) => {
  while (running) await running;
  const refresh = async () => {
    const refreshToken = getRefreshTokenForAPI() || (await readRefreshToken());
    const { clientId } = urlConfig.config;
    const { status, data } = await send(sessionOperations.requestRefreshToken, { refreshToken, clientId });
    if (!isCurrent()) return { ended: 'void' } as const;
    if (status !== 200 || !data?.access_token) {
      dispatch(actions.checkRefreshTokenFailure(reason));
      return { ended: 'failed', failure: reason } as const;
    }
    const tokens = { accessToken: data.access_token, refreshToken: data.refresh_token };
    await storeAccessAndRefreshToken(tokens, dispatch as Dispatch, getState());

    const { saveInterstitialContextRequest: context } = login.read(getState());
    if (context) await dispatch(actions.setInterstitialContext(context));
    if (reason === 'biometricsLogin') await dispatch(actions.requestUserInterstitial());
    dispatch(actions.checkRefreshTokenSuccess(undefined));
    return { ended: 'succeeded', answer: undefined } as const;
  };
  const own = refresh().finally(() => {
    if (running === own) running = null;
  });
  running = own;
  return own;
});
