import { applyMiddleware, legacy_createStore } from 'redux';
import { rightDoubted, tellingRefusals } from '@/member/plan/lostRight';
import { clearWebCookies } from '@/native/storage/webCookies';
import { login } from '@/session/login';
import { startErrorReports } from '@/session/reportError';
import { makeMemberSend } from '@/session/send';
import { flowMiddleware } from '@/slices/flowMiddleware';
import { onSlice } from '@/slices/registry';
import '@/session/refresh';
import '@/session/signOut';
import { settings } from '@/session/settings';
import { saveGenerateRefreshTokenAction } from '@/session/tokens';
import { rootReducer, sliceJoined } from './rootReducer';
import { updateReducers } from './savedState';

export function createStore(send = makeMemberSend()) {
  const sendTelling = tellingRefusals(send, () => store.dispatch(rightDoubted()));
  // Redux marks its own function as legacy in favour of a toolkit, which this app has no use for.
  const store = legacy_createStore(rootReducer, applyMiddleware(flowMiddleware(sendTelling)));
  saveGenerateRefreshTokenAction(reason => store.dispatch(login.actions.checkRefreshToken(reason)));
  onSlice(({ name }) => store.dispatch(sliceJoined(name)));
  startErrorReports(report => store.dispatch(settings.actions.logRequest(report)));
  updateReducers(store);
  // The app may have closed without a sign-out, so nobody may still be signed in on the plan's website.
  clearWebCookies();
  return store;
}
