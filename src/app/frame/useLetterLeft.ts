import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { placeOfLetter } from '@/member/unsavedDraft';
import { readForm } from '@/session/keptForms';
import { isPlanEntered } from '@/session/settings';

/** Tells members who were writing to this plan when their last session ended where to find their text. */
export function useLetterLeft() {
  const store = useStore<object>();
  const place = useSelector((root: object) => (isPlanEntered(root) ? placeOfLetter(root) : null));
  useEffect(() => {
    const look = async () => {
      if (!place || !(await readForm(place, store.getState()))) return;
      const { rescueInterrupted } = await import('@/features/messages/drafts/rescueInterrupted');
      await rescueInterrupted(store);
    };
    // If this fails, the message centre tries again.
    look().catch(() => {});
  }, [place, store]);
}
