import type { UnknownAction } from 'redux';
import { messages } from './state';

export interface Store {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
}

/** The open folder's conversations that are here. */
export const listIn = (store: Store) => messages.read(store.getState()).savedConversations;
