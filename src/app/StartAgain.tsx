import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { signOut } from '@/session/signOut';

interface StartAgainProps {
  /** Nothing else of the app is left, so nothing would end the session of a member who has gone away. */
  isAlone?: boolean;
  onPress: () => void;
}

/** Shown if the frame around the pages crashes. The member has to sign in again. */
export function StartAgain({ isAlone = false, onPress }: StartAgainProps) {
  const dispatch = useDispatch();
  const endSession = () => signOut(dispatch, 'logout', { endsByItself: true });
  const endNow = useEffectEvent(endSession);
  useEffect(() => {
    if (isAlone) endNow();
  }, [isAlone]);
  const startAgain = () => {
    if (!isAlone) endSession();
    onPress();
  };
  return (
    <Screen headerless>
      <PageState state="failed" onRetry={startAgain} />
    </Screen>
  );
}
