import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useIsAlertOpen } from '@/components/feedback/showAlert';
import { useIsPageUsed } from '@/native/page/usedPage';
import { loadRestingSignIn } from '@/session/loadSignInAfresh';

/**
 * Takes away what a browser would show the next person of the last one, such as its offer to store a password: the
 * sign-in page loads afresh as soon as nobody is signing in, reading a message or on another page.
 */
export function useFreshPage(isInUse: boolean) {
  const { getState } = useStore<object>();
  const isUsed = useIsPageUsed();
  const isAlertOpen = useIsAlertOpen();
  const isResting = useIsFocused() && !isAlertOpen && !isInUse;
  useEffect(() => {
    if (!isUsed || !isResting) return;
    const rest = new AbortController();
    void loadRestingSignIn(getState, rest.signal);
    return () => rest.abort();
  }, [isUsed, isResting, getState]);
}
