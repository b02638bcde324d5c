import { handleCall } from '@/components/outside/handleCall';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';

/** Calls about payments. `scenario` is the page's name in the statistics. */
export function useCallPlan(scenario: string) {
  const { callFromPhone, cancel } = useTexts('login');
  return (number: string) => {
    sendEvent(scenario, 'call provider', 'calling the payment provider');
    handleCall(number, { message: callFromPhone, close: cancel });
  };
}
