import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { placeOfLetter } from '@/member/unsavedDraft';
import { pause } from '@/native/pause';
import { useOnReturn } from '@/navigation/useOnReturn';
import { readForm } from '@/session/keptForms';
import { isPlanEntered } from '@/session/settings';

/** In milliseconds. A browser shows this tab again before it has quite ended the one that was closed. */
const MOMENT = 1000;

/**
 * Tells members who were writing to this plan when their last session ended, or when they closed another tab, where
 * to find their text.
 */
export function useLetterLeft() {
  const store = useStore<object>();
  const place = useSelector((root: object) => (isPlanEntered(root) ? placeOfLetter(root) : null));
  const look = async () => {
    if (!place || !(await readForm(place, store.getState()))) return;
    const { rescueInterrupted } = await import('@/features/messages/drafts/rescueInterrupted');
    await rescueInterrupted(store);
  };
  const lookFirst = useEffectEvent(look);
  // If this fails, the message centre tries again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each plan has its own letter
  useEffect(() => void lookFirst().catch(() => {}), [place]);
  useOnReturn(
    () =>
      void pause(MOMENT)
        .then(look)
        .catch(() => {}),
  );
}
