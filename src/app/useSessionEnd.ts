import TimerOff from 'lucide-react-native/icons/timer-off';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { useIdleTimer } from '@/session/useIdleTimer';

interface WithRegistration {
  registration?: { registrationData?: { startIdleTimeout?: boolean } };
}

/** How long the app may lie untouched: a session holds health data, a registration only what was typed. */
function getMinutes(root: WithRegistration) {
  if (login.read(root).userInterstitialSuccess) return 15;
  return root.registration?.registrationData?.startIdleTimeout ? 30 : null;
}

/** Why the session can't go on, if so. */
function getEnd(root: object) {
  const { isIdle, refreshTknFailure } = login.read(root);
  if (settings.read(root).forceLogout) return 'rightsChanged';
  return isIdle || refreshTknFailure === 'accessTokenExpiry' ? 'expired' : null;
}

/** Ends a session that nobody uses, that may not or cannot go on: one notice, one way out. */
export function useSessionEnd() {
  const dispatch = useDispatch();
  const texts = useTexts('general');
  const end = useSelector(getEnd);
  const isOver = end !== null;
  useIdleTimer(useSelector(getMinutes), () => dispatch(login.actions.sessionIdle()));

  const tell = useEffectEvent(() =>
    showAlert({
      picture: TimerOff,
      title: texts.sessionExpired,
      message: end === 'rightsChanged' ? texts.sessionRightsChanged : texts.sessionExpiredDesc,
      buttons: [{ title: texts.ok, onPress: () => signOut(dispatch, 'loginExpired') }],
      dismissable: false,
      replacesAll: true,
    }),
  );
  useEffect(() => {
    if (isOver) tell();
  }, [isOver]);
  return isOver;
}
