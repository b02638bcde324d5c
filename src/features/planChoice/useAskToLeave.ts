import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { confirmSignOut } from '@/components/feedback/confirmSignOut';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';

/** Asks for confirmation before signing out, also when the phone's back button is pressed. */
export function useAskToLeave() {
  const dispatch = useDispatch();
  const texts = useTexts('interstitial');
  const isOnTop = useIsFocused();

  const ask = () => confirmSignOut(dispatch, { message: texts.logoutAlert, no: texts.no, yes: texts.yes });
  useHardwareBack(() => {
    ask();
    return true;
  }, isOnTop);
  return ask;
}
