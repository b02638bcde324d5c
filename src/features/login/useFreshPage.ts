import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useIsAlertOpen } from '@/components/feedback/showAlert';
import { usePasswordOffer } from '@/native/page/typedPassword';
import { loadRestingSignIn } from '@/session/loadSignInAfresh';

/**
 * Takes away the browser's offer to store a new password, which would show it to the next person: the sign-in page loads
 * afresh as soon as nobody is signing in, reading a message or on another page.
 */
export function useFreshPage(isInUse: boolean) {
  const { getState } = useStore<object>();
  const isOffered = usePasswordOffer();
  const isAlertOpen = useIsAlertOpen();
  const isResting = useIsFocused() && !isAlertOpen && !isInUse;
  useEffect(() => {
    if (!isOffered || !isResting) return;
    const rest = new AbortController();
    void loadRestingSignIn(getState, rest.signal);
    return () => rest.abort();
  }, [isOffered, isResting, getState]);
}
