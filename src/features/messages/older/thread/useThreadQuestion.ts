import { useState } from 'react';
import { useStore } from 'react-redux';
import type { MessageThread, ThreadRequest } from '@/services/member/mail';
import { messages } from '../../state';
import { folderRequest } from '../folder/useThreads';

/**
 * The request for a thread. It names the folder that it was opened from, and its case, unless it was picked from the
 * list next to another thread.
 */
export function useThreadQuestion({ message }: MessageThread, isPicked: boolean): ThreadRequest | undefined {
  const { getState } = useStore<object>();
  const [folder] = useState(() => {
    const { selectedMailOption, selectedFilterOption } = messages.read(getState());
    return { ...folderRequest(selectedMailOption, selectedFilterOption), srtmode: selectedFilterOption };
  });
  const { conversationId, category, caseId } = message;
  if (!conversationId) return undefined;
  return { msgid: conversationId, ...folder, category, ...(!isPicked && { caseid: caseId }) };
}
