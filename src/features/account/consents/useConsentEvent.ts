import { useTrackPress } from '@/member/useTrackPress';

/** Tells the plan's log what the member pressed on this page; "PAPERLESS SETTINGS ON" goes as "PAPERLESS_SETTINGS_ON". */
export function useConsentEvent() {
  const trackPress = useTrackPress();
  return (text: string) =>
    trackPress({
      capability: 'MY_ACCOUNT',
      subCapability: 'COMMUNICATION_PREFERENCES_LANDINGPAGE',
      subSubCapability: text.replaceAll(' ', '_'),
    });
}
