import { useEffect, useEffectEvent } from 'react';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { sendScreenView } from '@/services/analytics';

/** Logs once that a page was opened, and what it shows. */
export function useOpening(view: string, page = '', ...events: string[]) {
  const tell = useFindCareEvent();
  const open = useEffectEvent(() => {
    sendScreenView(view);
    for (const event of events) tell(page, event);
  });
  useEffect(() => open(), []);
}
