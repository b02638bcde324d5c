import { useEffect, useEffectEvent } from 'react';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { sendScreenView } from '@/services/analytics';

/** Tells once that a page has opened, and what of it the member sees. */
export function useOpening(view: string, page = '', ...events: string[]) {
  const tell = useFindCareEvent();
  const open = useEffectEvent(() => {
    sendScreenView(view);
    for (const event of events) tell(page, event);
  });
  useEffect(() => open(), []);
}
