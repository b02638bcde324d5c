import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';

/** Tells the plan's log what the member pressed on this page; "PAPERLESS SETTINGS ON" goes as "PAPERLESS_SETTINGS_ON". */
export function useConsentEvent() {
  const trackPress = useTrackPress();
  const { layout } = useModule();
  return (text: string) =>
    layout !== 'digital' &&
    trackPress({
      capability: 'MY_ACCOUNT',
      subCapability: 'COMMUNICATION_PREFERENCES_LANDINGPAGE',
      subSubCapability: text.replaceAll(' ', '_'),
    });
}
