import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { noteActivity } from '@/native/input/activity';
import { afterPress } from '@/native/input/afterPress';
import type { Rest } from '@/native/input/whenUnused';
import { useIdleTimer } from '@/session/useIdleTimer';
import { useSharedRest } from './useSharedRest';

/** Outlives the component. */
const rest: Rest = {};

/** Calls `end` when nobody has used the app for `minutes`. In the last one, members are asked whether they are there. */
export function useSessionRest(minutes: number | null, end: () => void) {
  const { stillThere, closesSoon, stillHere } = useTexts('general');
  const isEnding = useIdleTimer(minutes, end, rest);
  useSharedRest(rest);
  const ask = useEffectEvent(() =>
    showAlert({
      title: stillThere,
      message: closesSoon,
      buttons: [{ title: stillHere, onPress: noteActivity }],
      onDismiss: noteActivity,
      comesFirst: true,
    }),
  );
  useEffect(() => {
    if (!isEnding) return;
    const close = ask();
    return () => afterPress(close);
  }, [isEnding]);
}
