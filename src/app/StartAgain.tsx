import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { signOut } from '@/session/signOut';

/** What is left when the frame around all pages fails: the way back to the sign-in. Nothing else would end the session. */
export function StartAgain({ onPress }: { onPress: () => void }) {
  const dispatch = useDispatch();
  useEffect(() => signOut(dispatch, 'logout', { endsByItself: true }), [dispatch]);
  return (
    <Screen headerless>
      <PageState state="failed" onRetry={onPress} />
    </Screen>
  );
}
