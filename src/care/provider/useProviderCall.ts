/*
 * Adds tracking to the general call hook for calls from a list of providers. Each press is
 * reported first, and then the number is handed on as given.
 */
import { useCall } from '@/components/outside/useCall';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';

const CALLED = {
  capability: 'FIND_CARE',
  subCapability: 'FIND_CARE_RESULTS',
  subSubCapability: 'CALL_BUTTON',
};

/** Calls a provider from a list, however their number is formatted. */
export function useProviderCall() {
  const trackPress = useTrackPress();
  const call = useCall();
  // A missing number becomes an empty string, and the press is still reported.
  return (telephoneNumber = '') => {
    sendEvent('find care scenario', 'provider search', 'making call');
    sendEvent('link_click', { link_type: 'provider button', link_text: 'Call' });
    trackPress(CALLED);
    call(telephoneNumber);
  };
}
