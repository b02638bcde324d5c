import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { isAnythingUnsent } from '@/navigation/unsent';
import { rescueDraft } from './interrupted';
import { draftLeft, makeRoom } from './room';
import { tellKept } from './tellKept';

/** Starts a letter. If another one is unfinished, saves it as a draft and tells the member. */
export function useRoom() {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const isHere = useIsHere();
  return async (begin: () => void) => {
    const room = await makeRoom(store);
    if (room === 'taken') return showAlert({ message: texts.draftNotSaved });
    if (room !== 'free') showAlert({ message: room === 'kept' ? texts.otherKept : texts.perhapsSent });
    if (isHere.current) begin();
  };
}

/** Checks for letters that were interrupted because their page or the session ended, and saves them as drafts. */
export function useLetterLeft() {
  const store = useStore<object>();
  const look = useEffectEvent(async () => {
    if (isAnythingUnsent()) return;
    const end = draftLeft(store.getState()) ? await makeRoom(store) : await rescueDraft(store);
    if (end === 'perhapsSent') tellKept(store, end);
    else if (end === 'kept') tellKept(store, 'keptAsDraft');
  });
  useEffect(() => void look(), []);
}
