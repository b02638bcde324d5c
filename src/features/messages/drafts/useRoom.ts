import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { isAnythingUnsent } from '@/navigation/unsent';
import type { MessageCenterTexts } from '@/texts/messageCenter';
import { draftLeft, makeRoom } from './draftActions';

const wordsFor = (room: 'kept' | 'perhapsSent', { otherKept, perhapsSent }: MessageCenterTexts) =>
  room === 'kept' ? otherKept : perhapsSent;

/** Begins a letter. Another one that is still here goes to the drafts, and the member learns of it. */
export function useRoom() {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  return async (begin: () => void) => {
    const room = await makeRoom(store);
    if (room === 'taken') return showAlert({ message: texts.draftNotSaved });
    if (room !== 'free') showAlert({ message: wordsFor(room, texts) });
    begin();
  };
}

/** Looks for a letter that nobody could finish, because the phone closed the app meanwhile, and keeps it. */
export function useLetterLeft() {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const look = useEffectEvent(async () => {
    if (isAnythingUnsent() || !draftLeft(store.getState())) return;
    const room = await makeRoom(store);
    if (room === 'kept' || room === 'perhapsSent') showAlert({ message: wordsFor(room, texts) });
  });
  useEffect(() => void look(), []);
}
