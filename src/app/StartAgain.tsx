import { useDispatch } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { signOut } from '@/session/signOut';

/** What is left when the frame around all pages fails: the way back to the sign-in. */
export function StartAgain({ onPress }: { onPress: () => void }) {
  const dispatch = useDispatch();
  const startAgain = () => {
    signOut(dispatch);
    onPress();
  };
  return (
    <Screen headerless>
      <PageState state="failed" onRetry={startAgain} />
    </Screen>
  );
}
