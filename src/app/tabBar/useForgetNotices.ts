import { useDispatch } from 'react-redux';
import { login } from '@/session/login';
import { changeOverlayVisible, creatorOf } from '@/slices/actions';

// Whichever feature has a notice on show hears this.
const clearMessageNotification = creatorOf<undefined>('CLEAR_MESSAGE_NOTIFICATION');

/** Whoever turns to another tab is done with what stood over the last page, and with the link that led there. */
export function useForgetNotices() {
  const dispatch = useDispatch();
  return () => {
    dispatch(changeOverlayVisible(false));
    dispatch(clearMessageNotification());
    dispatch(login.actions.loginDeepLinkPage(null));
  };
}
