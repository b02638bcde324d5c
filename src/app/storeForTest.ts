import type { UnknownAction } from 'redux';
import '@/member/plan/appStart';
import type { Operation } from '@/services/operation';
import type { ServiceResponse } from '@/services/response';
import type { makeMemberSend } from '@/session/send';
import { ask, type Send } from '@/slices/flowMiddleware';
import { createStore } from './store';

type Answer = ServiceResponse | Promise<ServiceResponse>;

/** The app's store with a back end by the test, and a list of the requests that were sent. */
export function storeForTest(answer: (operation: Operation, request: unknown) => Answer) {
  const sent: { path: string; request: unknown }[] = [];
  const send: Send = async (operation, request) => {
    sent.push({ path: operation.path.replace(/\?.*/, ''), request });
    return answer(operation, request);
  };
  const store = createStore(send as ReturnType<typeof makeMemberSend>);
  return { store, ask: (action: UnknownAction) => ask(store, action), sent };
}
