import TimerOff from 'lucide-react-native/icons/timer-off';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { onOtherTab } from '@/native/page/otherTabs';
import { keepAll } from '@/navigation/unsent';
import { forgetForms } from '@/session/keptForms';
import { login } from '@/session/login';
import { isListed } from '@/session/openedPlan';
import { isPlanOpen, settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { revokeWithPage } from '@/session/tellProvider';
import { getTokenOwner } from '@/session/tokens';
import { useIdleTimer } from '@/session/useIdleTimer';
import { readFeature } from '@/slices/featureState';
import { forgetLastAnswers } from '@/slices/lastAnswers';

/** When the session will have lain untouched for too long. */
const restEnd = { current: 0 };

const SESSION = 15;
const REGISTRATION = 30;

/** How long the app may lie untouched: a session holds health data, a registration only what was typed. */
function getMinutes(root: object) {
  if (login.read(root).userInterstitialSuccess) return SESSION;
  return readFeature(root, 'registration')?.registrationData?.startIdleTimeout ? REGISTRATION : null;
}

/** Whoever signs in straight from their registration keeps its longer time. */
function useRest(minutes: number | null) {
  const [rest, setRest] = useState(minutes);
  const goesOn = rest === REGISTRATION && minutes === SESSION;
  if (rest !== minutes && !goesOn) setRest(minutes);
  return goesOn ? rest : minutes;
}

/** Why the session can't go on, if so. */
function getEnd(root: object) {
  const { isIdle, refreshTknFailure, lastOpened, userInterstitialSuccess: lists } = login.read(root);
  const isLost = isPlanOpen(root) && lastOpened && lists && !isListed(lastOpened, lists);
  if (isLost || settings.read(root).forceLogout) return 'rightsChanged';
  return isIdle || refreshTknFailure === 'accessTokenExpiry' ? 'expired' : null;
}

/**
 * Ends a session that nobody uses, that may not or cannot go on. The member's data goes first; then one notice says
 * why, on the way back in.
 */
export function useSessionEnd() {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('general');
  const { typingClearedHeader, typingClearedMessage } = useTexts('login');
  const isSignedIn = useSelector((root: object) => Boolean(login.read(root).accessToken));
  const end = useSelector(getEnd);
  useIdleTimer(useRest(useSelector(getMinutes)), () => dispatch(login.actions.sessionIdle()), restEnd);

  // Whoever signs out on a shared computer thinks of no other tab.
  useEffect(
    () =>
      onOtherTab('signedOut', userId => {
        if (userId === getTokenOwner()) dispatch(login.actions.sessionIdle());
      }),
    [dispatch],
  );

  useEffect(() => revokeWithPage(getState), [getState]);

  const finish = useEffectEvent((reason: 'rightsChanged' | 'expired') => {
    // In the language of the member who leaves.
    const expired = isSignedIn
      ? { title: texts.sessionExpired, message: texts.sessionExpiredDesc }
      : { title: typingClearedHeader, message: typingClearedMessage };
    const notice = {
      picture: TimerOff,
      ...expired,
      ...(reason === 'rightsChanged' && { message: texts.sessionRightsChanged }),
      buttons: [{ title: texts.ok }],
      dismissable: false,
      replacesAll: true,
    };
    if (reason === 'expired') keepAll();
    else {
      // What was written and told about somebody's plan is no longer the business of whoever may not see it.
      void forgetForms(getState());
      void forgetLastAnswers();
    }
    signOut(dispatch, 'loginExpired', { endsByItself: true });
    showAlert(notice);
  });
  useEffect(() => {
    if (end) finish(end);
  }, [end]);
  return end !== null;
}
