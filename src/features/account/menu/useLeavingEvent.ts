import { fetchEvent } from '@/member/links/medcNavEvents';
import { useTrackPress } from '@/member/useTrackPress';

/** Logs that the member signs out from the account. */
export function useLeavingEvent() {
  const trackPress = useTrackPress();
  return () => {
    const event = fetchEvent('logout');
    if (event) trackPress(event);
  };
}
