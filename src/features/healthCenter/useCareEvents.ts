import { useTrackPress } from '@/member/useTrackPress';

/** Logs what was pressed. With `text`, also sends an event for the link. */
export function useCareEvents(subCapability: 'MY_HEALTH_CENTER' | 'HEALTH_WELLNESS' | 'MENTAL_WELL_BEING') {
  const trackPress = useTrackPress();
  return (subSubCapability: string, text?: string) =>
    trackPress({ capability: 'GET_CARE', subCapability, subSubCapability }, text, {
      link_type: 'medc button',
    });
}
