import { useDispatch } from 'react-redux';
import { login } from '@/session/login';
import { changeOverlayVisible, creatorOf } from '@/slices/actions';

// Received by any feature that shows a notice.
const clearMessageNotification = creatorOf<undefined>('CLEAR_MESSAGE_NOTIFICATION');

/** Switching tabs closes what was open over the last page, and forgets the link that led there. */
export function useForgetNotices() {
  const dispatch = useDispatch();
  return () => {
    dispatch(changeOverlayVisible(false));
    dispatch(clearMessageNotification());
    dispatch(login.actions.loginDeepLinkPage(null));
  };
}
