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
  // Redux calls it so since it has a toolkit, of which this app would use nothing.
  const store = legacy_createStore(rootReducer, applyMiddleware(flowMiddleware(sendTelling)));
  saveGenerateRefreshTokenAction(reason => store.dispatch(login.actions.checkRefreshToken(reason)));
  onSlice(({ name }) => store.dispatch(sliceJoined(name)));
  startErrorReports(report => store.dispatch(settings.actions.logRequest(report)));
  updateReducers(store);
  // Somebody may have closed the app without a sign-out. Now nobody is signed in, on the plan's website neither.
  clearWebCookies();
  return store;
}
