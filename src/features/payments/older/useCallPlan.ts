import { useCall } from '@/components/outside/useCall';
import { sendEvent } from '@/services/analytics';

/** Makes calls about payments. `scenario` is the page's name in events. */
export function useCallPlan(scenario: string) {
  const call = useCall();
  return (number: string) => {
    sendEvent(scenario, 'call provider', 'calling the payment provider');
    call(number);
  };
}
