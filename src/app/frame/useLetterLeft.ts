import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { UNSAVED_DRAFT } from '@/member/unsavedDraft';
import { readForm } from '@/session/keptForms';

/** Whoever was writing to the plan when their last session ended learns where their words are. */
export function useLetterLeft() {
  const store = useStore<object>();
  useEffect(() => {
    const look = async () => {
      if (!(await readForm(UNSAVED_DRAFT, store.getState()))) return;
      const { rescueInterrupted } = await import('@/features/messages/drafts/rescueInterrupted');
      await rescueInterrupted(store);
    };
    // Where that fails, the message centre looks again.
    look().catch(() => {});
  }, [store]);
}
