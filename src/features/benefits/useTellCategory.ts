import { fetchEvent } from '@/member/links/medcNavEvents';
import { useTrackPress } from '@/member/useTrackPress';

/** Lets the back end know which category the member looks through, if it counts that one. */
export function useTellCategory() {
  const trackPress = useTrackPress();
  return (key: string) => {
    const event = fetchEvent(key);
    if (event) trackPress(event);
  };
}
