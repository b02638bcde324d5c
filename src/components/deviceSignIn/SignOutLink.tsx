/*
 * Draws a link that hands over to `askAndSignOut`, passing it the store's dispatch and the
 * caller's optional `onLeave`, which isn't called here directly.
 */
import LogOut from 'lucide-react-native/icons/log-out';
import { useDispatch } from 'react-redux';
import { useTexts } from '@/member/texts';
import { askAndSignOut } from '@/session/askAndSignOut';
import { AppButton } from '../buttons/AppButton';

export function SignOutLink({ onLeave }: { onLeave?: () => void }) {
  const dispatch = useDispatch();
  const { logOut } = useTexts('hamburgerMenu');
  const leave = () => askAndSignOut(dispatch, { onLeave });
  return <AppButton kind="link" title={logOut} icon={LogOut} onPress={leave} />;
}
