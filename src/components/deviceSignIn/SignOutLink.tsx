import LogOut from 'lucide-react-native/icons/log-out';
import { useDispatch } from 'react-redux';
import { useTexts } from '@/member/texts';
import { leaveAll } from '@/navigation/unsent';
import { signOut } from '@/session/signOut';
import { AppButton } from '../buttons/AppButton';

/** Signs out, once the member has agreed to lose what they have written. */
export function SignOutLink({ onLeave }: { onLeave?: () => void }) {
  const dispatch = useDispatch();
  const { logOut } = useTexts('hamburgerMenu');
  const leave = () => {
    onLeave?.();
    signOut(dispatch);
  };
  return <AppButton kind="link" title={logOut} icon={LogOut} onPress={() => leaveAll(leave)} />;
}
