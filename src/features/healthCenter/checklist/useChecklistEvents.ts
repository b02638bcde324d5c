import { useTrackPress } from '@/member/useTrackPress';
import { isPellar } from '@/themes/brand';

/** Logs what was pressed on the checklist. */
export function useChecklistEvents() {
  const trackPress = useTrackPress();
  return (subSubCapability: string) =>
    trackPress({
      capability: 'Rewards',
      subCapability: isPellar ? 'My_Health_Tracker' : 'Healthy_Living_Plan',
      subSubCapability,
    });
}
