/*
 * Gives components a function that logs a press under `MY_ACCOUNT`, with its text made into a code
 * by `eventCode`; without a page, the landing page is assumed.
 */
import { useTrackPress } from '@/member/useTrackPress';
import { eventCode } from './eventCode';

export type ContactPage = 'PERSONAL_INFORMATION_LANDING_PAGE' | 'PERSONAL_INFORMATION_CONTACT_INFORMATION';

/** Logs what the member pressed. */
export function useContactEvent() {
  const trackPress = useTrackPress();
  return (text: string, subCapability: ContactPage = 'PERSONAL_INFORMATION_LANDING_PAGE') =>
    trackPress({ capability: 'MY_ACCOUNT', subCapability, subSubCapability: eventCode(text) });
}
