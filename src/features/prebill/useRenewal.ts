import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { watchWhose } from '@/session/tokens';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import { ask } from '@/slices/flowMiddleware';
import { Prebill } from './state';

/**
 * Tells the plan that the member renews. If that fails after the member has left the confirmation, or has opened
 * another plan, an alert says so.
 */
export function useRenewal() {
  const texts = useTexts('prebill');
  const { ok } = useTexts('general');
  const store = useStore<object>();
  const renew = async () => {
    const member = whoIsSignedIn(store.getState());
    const isOver = watchWhose();
    const { ended } = await ask(store, Prebill.actions.messageCenterRequest());
    if (ended === 'succeeded' || whoIsSignedIn(store.getState()) !== member) return;
    if (ended !== 'void' && NavigationService.getRouteName() === 'prebillThankyou') return;
    // With another plan open, it would be that one that is renewed.
    const again = isOver() ? [] : [{ title: texts.sendAgain, onPress: () => void renew() }];
    showAlert({ message: texts.notRenewed, buttons: [{ title: ok, cancels: true }, ...again] });
  };
  return renew;
}
