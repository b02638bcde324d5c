import TimerOff from 'lucide-react-native/icons/timer-off';
import { showAlert } from '@/components/feedback/showAlert';
import type { SessionNotice } from '@/session/loadSignInAfresh';

export const showSessionNotice = ({ title, message, ok }: SessionNotice) =>
  showAlert({
    picture: TimerOff,
    title,
    message,
    buttons: [{ title: ok }],
    dismissable: false,
    replacesAll: true,
  });
