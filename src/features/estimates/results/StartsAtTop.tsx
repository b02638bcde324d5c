import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { ToTop } from '@/navigation/useKeptScroll';

/** Scrolls to the top of the page whenever `of` changes. */
export function StartsAtTop({ of: subject }: { of: unknown }) {
  const toTop = useEffectEvent(useContext(ToTop));
  const shown = useRef(subject);
  useEffect(() => {
    if (shown.current !== subject) toTop();
    shown.current = subject;
  }, [subject]);
  return null;
}
