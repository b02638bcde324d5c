import { useTrackPress } from '@/member/useTrackPress';

/** Lets the back end know what was pressed; given its text, the link is counted, too. */
export function useCareEvents(subCapability: 'MY_HEALTH_CENTER' | 'HEALTH_WELLNESS' | 'MENTAL_WELL_BEING') {
  const trackPress = useTrackPress();
  return (subSubCapability: string, text?: string) =>
    trackPress({ capability: 'GET_CARE', subCapability, subSubCapability }, text, {
      link_type: 'medc button',
    });
}
