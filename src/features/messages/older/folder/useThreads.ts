/*
 * Loads the threads of the chosen folder and keeps folder, order and threads in the store.
 * `choose` writes the new selection first and then calls `load`, which builds its request from the
 * store. An answer is copied to `totalMessages`, the list that is shown, only after it has
 * succeeded.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import type { FolderRequest } from '@/services/member/mail';
import { ask } from '@/slices/flowMiddleware';
import { messages } from '../../state';
import { sendMailEvent } from '../sendMailEvent';

const { actions } = messages;

export type Folder = 'Inbox' | 'Sent';
export type Order = 'Date' | 'Topic';

/**
 * 'Inbox' with 'Date' gives `inbox: true`, 'date' and 'desc'; topics are sorted ascending instead.
 */
export const folderRequest = (folder: Folder, order: Order): FolderRequest => ({
  inbox: folder !== 'Sent',
  srt: order === 'Topic' ? 'topic' : 'date',
  srtmode: order === 'Topic' ? 'asc' : 'desc',
});

/** All threads of a folder. They stay visible while they are being updated. */
export function useThreads() {
  const store = useStore<object>();
  // The selector builds a new object on each run, so `shallowEqual` is needed to avoid needless
  // renders.
  const held = useSelector((root: object) => {
    const { totalMessages, selectedMailOption, selectedFilterOption, messagesParentSuccess } =
      messages.read(root);
    return {
      threads: totalMessages,
      folder: selectedMailOption,
      order: selectedFilterOption,
      isHere: messagesParentSuccess !== null,
    };
  }, shallowEqual);
  const [state, setState] = useState<'loading' | 'failed' | 'refused' | 'shown'>('loading');
  const newest = useRef<object>(null);

  const load = async () => {
    const own = {};
    // Marks this call as the latest one. If two calls overlap, the earlier one finds another
    // object here and leaves the state alone.
    newest.current = own;
    setState('loading');
    const { selectedMailOption, selectedFilterOption } = messages.read(store.getState());
    const request = folderRequest(selectedMailOption, selectedFilterOption);
    const { ended } = await ask(store, actions.actionMessagesParentRequest(request));
    if (newest.current !== own || ended === 'void') return;
    const { messagesParentSuccess } = messages.read(store.getState());
    if (ended === 'succeeded')
      store.dispatch(actions.updateTotalMessages(messagesParentSuccess?.threads ?? []));
    setState(ended === 'succeeded' ? 'shown' : ended);
  };
  const begin = useEffectEvent(() => void load());
  useEffect(() => begin(), []);

  return {
    ...held,
    state: held.isHere ? 'shown' : state,
    load,
    choose(folder: Folder, order: Order = held.order) {
      sendMailEvent('Filter Selected', `Filters${folder}`);
      // These dispatches must come before `load`, which would otherwise request the previous
      // selection.
      store.dispatch(actions.clearMessagesParent());
      store.dispatch(actions.updateSelectedFilterOption(order));
      store.dispatch(actions.updateSelectedMailOption(folder));
      return load();
    },
  };
}
