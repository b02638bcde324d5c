import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/slices/flowMiddleware';
import { Prebill } from './state';

/**
 * Tells the plan that the member renews. If that fails after the member has left the confirmation, an alert says so.
 */
export function useRenewal() {
  const texts = useTexts('prebill');
  const { ok } = useTexts('general');
  const store = useStore<object>();
  const renew = async () => {
    const { ended } = await ask(store, Prebill.actions.messageCenterRequest());
    const hasFailed = ended === 'failed' || ended === 'refused';
    if (hasFailed && NavigationService.getRouteName() !== 'prebillThankyou')
      showAlert({
        message: texts.notRenewed,
        buttons: [
          { title: ok, cancels: true },
          { title: texts.sendAgain, onPress: () => void renew() },
        ],
      });
  };
  return renew;
}
