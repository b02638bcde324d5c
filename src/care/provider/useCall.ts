import { handleCall } from '@/components/outside/handleCall';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';

/** Calls a provider of a list, whatever way their number is written. */
export function useCall() {
  const { callFromPhone: message, cancel: close } = useTexts('login');
  return (telephoneNumber = '') => {
    sendEvent('find care scenario', 'provider search', 'making call');
    sendEvent('link_click', { link_type: 'provider button', link_text: 'Call' });
    handleCall(telephoneNumber.replace(/[()\s-]/g, ''), { message, close });
  };
}
