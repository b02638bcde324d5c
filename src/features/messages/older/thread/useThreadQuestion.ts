import { useState } from 'react';
import { useStore } from 'react-redux';
import type { MessageThread, ThreadRequest } from '@/services/member/mail';
import { messages } from '../../state';
import { folderRequest } from '../folder/useThreads';

/** How a thread is asked for: with the folder that it was opened from. */
export function useThreadQuestion({ message }: MessageThread): ThreadRequest | undefined {
  const { getState } = useStore<object>();
  const [folder] = useState(() => {
    const { selectedMailOption, selectedFilterOption } = messages.read(getState());
    return { ...folderRequest(selectedMailOption, selectedFilterOption), srtmode: selectedFilterOption };
  });
  const { conversationId, category, caseId } = message;
  return conversationId ? { msgid: conversationId, ...folder, category, caseid: caseId } : undefined;
}
