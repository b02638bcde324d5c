import { configureStore } from '@reduxjs/toolkit';
import { persistReducer } from 'redux-persist';
import { makeMemberSend } from '@/session/send';
import { flowMiddleware } from '@/slices/flowMiddleware';
import { onSlice } from '@/slices/registry';
import '@/member/appStart';
import { login } from '@/session/login';
import '@/session/refresh';
import '@/session/signOut';
import { saveGenerateRefreshTokenAction } from '@/session/tokens';
import { rootReducer, sliceJoined } from './rootReducer';
import { storeConfig, updateReducers } from './savedState';

export function createStore(send = makeMemberSend()) {
  const store = configureStore({
    reducer: persistReducer(storeConfig, rootReducer),
    // Requests may carry callbacks and files, so actions are neither checked nor frozen.
    middleware: defaults =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(flowMiddleware(send)),
  });
  saveGenerateRefreshTokenAction(reason => store.dispatch(login.actions.checkRefreshToken(reason)));
  onSlice(({ name }) => store.dispatch(sliceJoined(name)));
  void updateReducers(store);
  return store;
}
