import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { confirmSignOut } from '@/components/feedback/confirmSignOut';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';

/** Asks for confirmation before signing out. If `isWayBack`, so does the phone's back button. */
export function useAskToLeave({ isWayBack = true } = {}) {
  const dispatch = useDispatch();
  const texts = useTexts('interstitial');
  const isOnTop = useIsFocused();

  const ask = () => confirmSignOut(dispatch, { message: texts.logoutAlert, no: texts.no, yes: texts.yes });
  useHardwareBack(() => {
    ask();
    return true;
  }, isWayBack && isOnTop);
  return ask;
}
