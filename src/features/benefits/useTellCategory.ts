import { fetchEvent } from '@/member/links/medcNavEvents';
import { useTrackPress } from '@/member/useTrackPress';

/** Logs the category that the member is viewing, if the back end counts it. */
export function useTellCategory() {
  const trackPress = useTrackPress();
  return (key: string) => {
    const event = fetchEvent(key);
    if (event) trackPress(event);
  };
}
