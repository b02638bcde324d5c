import { fetchEvent } from '@/member/links/medcNavEvents';
import { useTrackPress } from '@/member/useTrackPress';

/** Tells the plan's log that the member signs out of their account. */
export function useLeavingEvent() {
  const trackPress = useTrackPress();
  return () => {
    const event = fetchEvent('logout');
    if (event) trackPress(event);
  };
}
