import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { useKeptState } from '@/navigation/useModule';
import type { ConversationEntry } from '@/services/member/messages';
import type { Outcome } from '@/slices/flowMiddleware';
import { loadConversations, openFolder } from '../conversation/conversationActions';
import { useNewLetters } from '../conversation/useNewLetters';
import { listIn } from '../openFolder';
import { messages } from '../state';

function hasMoreIn(root: object) {
  const { savedConversations, conversationsSuccess, conversationsRequest } = messages.read(root);
  const { length } = savedConversations;
  // If the last page brought nothing new, the list has ended, whatever total the back end sends.
  if (conversationsRequest?.messagesRange?.[0] === length) return false;
  return length < (Number(conversationsSuccess?.totalListCount) || 0);
}

/** The open folder with the conversations loaded so far. It is updated whenever the member returns to it. */
export function useFolder() {
  const store = useStore<object>();
  const { list, folder, count } = useSelector((root: object) => {
    const { savedConversations, selectedIndexProp, conversationsSuccess } = messages.read(root);
    return {
      list: savedConversations,
      folder: selectedIndexProp,
      count: Number(conversationsSuccess?.totalListCount) || 0,
    };
  }, shallowEqual);
  const hasMore = useSelector(hasMoreIn);
  const [searched, keepSearched] = useKeptState('searched', '');
  /** A ref, because the list may call an older version of `endReached` from before a search started. */
  const words = useRef(searched);
  const [state, setState] = useState<'loading' | 'failed' | 'refused' | 'shown'>('loading');
  const newest = useRef<Promise<Outcome>>(undefined);
  /** The member reached the end while a page was loading. The list reports this only once. */
  const wantsMore = useRef(false);

  const follow = async (running: Promise<Outcome>) => {
    newest.current = running;
    wantsMore.current = false;
    setState('loading');
    const { ended } = await running;
    if (newest.current !== running || ended === 'void') return;
    if (ended === 'succeeded' && wantsMore.current && hasMoreIn(store.getState())) return load(true);
    setState(ended === 'succeeded' ? 'shown' : ended);
  };
  const load = (more = false): Promise<void> =>
    follow(loadConversations(store, { more, searchText: words.current }));
  const begin = useEffectEvent(() => void load());
  useEffect(() => {
    begin();
    return () => {
      newest.current = undefined;
    };
  }, []);
  useNewLetters(() => {
    if (state === 'shown') void loadConversations(store, { searchText: words.current });
  });

  const total = Math.max(count, list.length);
  return {
    list,
    folder,
    total,
    state,
    searched,
    hasMore,
    reload: () => load(),
    more: () => load(true),
    /** Loads older conversations until one of them matches, or until there are no more. */
    async lookOn(isFound: (list: readonly ConversationEntry[]) => boolean) {
      for (let held = -1; held < listIn(store).length && !isFound(listIn(store)); ) {
        held = listIn(store).length;
        const loading = load(true);
        const own = newest.current;
        await loading;
        // The member has opened another folder or search in the meantime.
        if (newest.current !== own) return;
      }
    },
    endReached() {
      if (state === 'loading') wantsMore.current = list.length > 0;
      else if (state === 'shown' && hasMore) void load(true);
    },
    open: (index: number) => {
      words.current = '';
      keepSearched('');
      return follow(openFolder(store, index));
    },
    search: (searchText: string) => {
      words.current = searchText;
      keepSearched(searchText);
      return load();
    },
  };
}
