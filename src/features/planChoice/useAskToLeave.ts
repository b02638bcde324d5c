import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { askAndSignOut } from '@/session/askAndSignOut';

/** Asks for confirmation before signing out, also when the phone's back button is pressed. */
export function useAskToLeave() {
  const dispatch = useDispatch();
  const texts = useTexts('interstitial');
  const isOnTop = useIsFocused();

  const ask = () =>
    askAndSignOut(dispatch, {
      question: (leave, stay) =>
        showAlert({
          message: texts.logoutAlert,
          buttons: [
            { title: texts.no, cancels: true, onPress: stay },
            { title: texts.yes, onPress: leave },
          ],
          onDismiss: stay,
        }),
    });
  useHardwareBack(() => {
    ask();
    return true;
  }, isOnTop);
  return ask;
}
