import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { signOut } from '@/session/signOut';

/** Shown if the frame around all pages crashes. Ends the session, which nothing else could do then. */
export function StartAgain({ onPress }: { onPress: () => void }) {
  const dispatch = useDispatch();
  useEffect(() => signOut(dispatch, 'logout', { endsByItself: true }), [dispatch]);
  return (
    <Screen headerless>
      <PageState state="failed" onRetry={onPress} />
    </Screen>
  );
}
