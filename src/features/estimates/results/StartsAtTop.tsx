import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { ToTop } from '@/navigation/useKeptScroll';

/** Brings the member to the top of the page whenever it turns to something else. */
export function StartsAtTop({ of: subject }: { of: unknown }) {
  const toTop = useEffectEvent(useContext(ToTop));
  const shown = useRef(subject);
  useEffect(() => {
    if (shown.current !== subject) toTop();
    shown.current = subject;
  }, [subject]);
  return null;
}
