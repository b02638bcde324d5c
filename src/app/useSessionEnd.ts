import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { onOtherTab, tellOtherTabs } from '@/native/page/otherTabs';
import { keepAll } from '@/navigation/unsent';
import { forgetForms } from '@/session/keptForms';
import { login } from '@/session/login';
import { isListed } from '@/session/openedPlan';
import { getLanguageOfSignIn, isPlanOpen, settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { revokeWithPage } from '@/session/tellProvider';
import { getTokenOwner, isSameUserId } from '@/session/tokens';
import { forgetLastAnswers } from '@/slices/deviceMemory';
import { readFeature } from '@/slices/featureState';
import { showSessionNotice } from './sessionNotice';
import { useSessionRest } from './useSessionRest';

const SESSION = 15;
const REGISTRATION = 30;

/** The minutes without use that end the session, which has health data. A registration may rest longer. */
function getMinutes(root: object) {
  if (login.read(root).userInterstitialSuccess) return SESSION;
  return readFeature(root, 'registration')?.registrationData?.startIdleTimeout ? REGISTRATION : null;
}

/** Members who sign in right after registering keep the registration's longer time. */
function useMinutes(minutes: number | null) {
  const [last, setLast] = useState(minutes);
  const goesOn = last === REGISTRATION && minutes === SESSION;
  if (last !== minutes && !goesOn) setLast(minutes);
  return goesOn ? last : minutes;
}

/** Why the session has to end; null if it may continue. */
function getEnd(root: object) {
  const { isIdle, refreshTknFailure, lastOpened, userInterstitialSuccess: lists } = login.read(root);
  const isLost = isPlanOpen(root) && lastOpened && lists && !isListed(lastOpened, lists);
  if (isLost || settings.read(root).forceLogout) return 'rightsChanged';
  return isIdle || refreshTknFailure === 'accessTokenExpiry' ? 'expired' : null;
}

/** News from other tabs of the member who is signed in here. */
const onOwnTab = (news: 'ended' | 'signedOut', react: () => void) =>
  onOtherTab(news, userId => {
    if (isSameUserId(getTokenOwner(), userId)) react();
  });

/**
 * Ends a session that is unused, no longer allowed or unable to continue. The member's data is deleted first;
 * then a notice on the sign-in page gives the reason.
 */
export function useSessionEnd() {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('general');
  const { typingClearedHeader, typingClearedMessage } = useTexts('login');
  const isSignedIn = useSelector((root: object) => Boolean(login.read(root).accessToken));
  const end = useSelector(getEnd);
  useSessionRest(useMinutes(useSelector(getMinutes)), () => dispatch(login.actions.sessionIdle()));

  useEffect(() => revokeWithPage(getState), [getState]);

  const finish = useEffectEvent((reason: 'rightsChanged' | 'expired' | 'signedOut') => {
    // In the language of the member who was signed in.
    const expired = isSignedIn
      ? { title: texts.sessionExpired, message: texts.sessionExpiredDesc }
      : { title: typingClearedHeader, message: typingClearedMessage };
    const notices = {
      expired,
      rightsChanged: { ...expired, message: texts.sessionRightsChanged },
      signedOut: { title: texts.signedOutElsewhere, message: texts.signedOutElsewhereDesc },
    };
    // All tabs rest together. But if only this one has ended, members may take that for a sign-out, and forget the others.
    const owner = getTokenOwner();
    if (owner && reason !== 'signedOut' && !login.read(getState()).isIdle) tellOtherTabs('ended', owner);
    if (reason !== 'rightsChanged') keepAll();
    else {
      // Members who may no longer see somebody's plan must not keep their texts and answers about it.
      void forgetForms(getState());
      void forgetLastAnswers();
    }
    signOut(dispatch, 'loginExpired', { endsByItself: true });
    showSessionNotice({ ok: texts.ok, ...notices[reason], language: getLanguageOfSignIn(getState()) });
  });
  useEffect(() => onOwnTab('ended', () => dispatch(login.actions.sessionIdle())), [dispatch]);
  // People who sign out on a shared computer don't think of their other tabs.
  useEffect(() => onOwnTab('signedOut', () => finish('signedOut')), []);
  useEffect(() => {
    if (end) finish(end);
  }, [end]);
  return end !== null;
}
