import CircleCheck from 'lucide-react-native/icons/circle-check';
import { showAlert } from '@/components/feedback/showAlert';
import { startStopwatch } from '@/native/device/stopwatch';
import { TIME_TO_LEAVE } from '@/native/device/timeToLeave';
import { whenOver } from '@/native/device/whenOver';
import { SignInError } from '@/native/signIn/SignInError';
import { getSession } from '@/session/tokens';

interface Words {
  signedInHeader: string;
  signedInMessage: string;
  openMyPlan: string;
  cancel: string;
}

/**
 * For members whose sign-in took a while, or led to another tab: this may not be the page that they expect. Fails unless
 * they want to open their plan here.
 */
export const askToOpen = (texts: Words) =>
  new Promise<void>((resolve, reject) => {
    const session = getSession();
    const passed = startStopwatch();
    const isLate = () => passed() > TIME_TO_LEAVE;
    const end = (isWanted: boolean) => {
      stopLooking();
      close();
      if (isLate()) reject(new SignInError('unanswered'));
      else if (isWanted) resolve();
      else reject(new SignInError('closed'));
    };
    const cancel = () => end(false);
    // The member may sign out in another tab.
    const stopLooking = whenOver(() => isLate() || getSession() !== session, cancel);
    const close = showAlert({
      picture: CircleCheck,
      title: texts.signedInHeader,
      message: texts.signedInMessage,
      buttons: [
        { title: texts.openMyPlan, onPress: () => end(true) },
        { title: texts.cancel, cancels: true, onPress: cancel },
      ],
      // A press beside it may only bring the window to the front.
      dismissable: 'byKey',
      onDismiss: cancel,
    });
  });
