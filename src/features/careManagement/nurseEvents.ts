import { useTrackPress } from '@/member/useTrackPress';

/** Logs what the member does around calls with a nurse. */
export function useNurseEvent() {
  const trackPress = useTrackPress();
  return (subSubCapability?: string) =>
    trackPress({ capability: 'GET_CARE', subCapability: 'CARE_MANAGEMENT', subSubCapability });
}
