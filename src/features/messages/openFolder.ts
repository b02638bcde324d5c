import type { UnknownAction } from 'redux';
import { messages } from './state';

export interface Store {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
}

/** The loaded conversations of the open folder. */
export const listIn = (store: Store) => messages.read(store.getState()).savedConversations;
