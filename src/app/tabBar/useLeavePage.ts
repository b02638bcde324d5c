import { useDispatch, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { login } from '@/session/login';
import { creatorOf } from '@/slices/actions';
import { hasUnfinishedMessage } from './unfinishedMessage';

// Whichever feature has something open or a notice on show hears these.
const changeOverlayVisible = creatorOf<boolean>('CHANGE_OVERLAY_VISIBLE');
const clearMessageNotification = creatorOf<undefined>('CLEAR_MESSAGE_NOTIFICATION');

/** Lets the member go from any page to a tab. A message that is being written is not given up without a question. */
export function useLeavePage() {
  const dispatch = useDispatch();
  const store = useStore<object>();
  const texts = useTexts('tabBar');

  return (go: () => void) => {
    const leave = () => {
      dispatch(changeOverlayVisible(false));
      dispatch(clearMessageNotification());
      dispatch(login.actions.loginDeepLinkPage(null));
      go();
    };
    if (!hasUnfinishedMessage(store.getState())) return leave();
    showAlert({
      title: texts.discardTitle,
      message: texts.discardMessage,
      buttons: [
        { title: texts.keepWriting, cancels: true },
        { title: texts.discard, onPress: leave },
      ],
    });
  };
}
