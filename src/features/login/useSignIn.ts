import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { getLanguage } from '@/member/useLanguage';
import { keepInTab, readInTab } from '@/native/page/keptInTab';
import { takeAnswer } from '@/native/signIn/cameBack';
import { loadIdentityProvider } from '@/native/signIn/loadIdentityProvider';
import { readCredentials, readUserId } from '@/native/signIn/loginAuthentication';
import type { SignInCode } from '@/native/signIn/redeem';
import { SignInError } from '@/native/signIn/SignInError';
import { clearWebCookies } from '@/native/storage/webCookies';
import { HomeAheadContext } from '@/navigation/HomeAheadContext';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { urlConfig } from '@/services/urlConfig';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { getSession } from '@/session/tokens';
import { beginAttempt, endAttempt } from './attempt';
import { tellOfDevice } from './deviceSwitches';
import { type Attempt, enterWithBiometrics, enterWithCode, forgetTokens, lacksDeviceTerms } from './enter';
import { keepTexts } from './keptTexts';
import type { LoginError } from './LoginErrorModal';
import { loadSessionStart } from './loadSessionStart';
import { lossByBiometrics, lossByPassword, maskUserId } from './losses';
import type { layouts } from './screens';
import { useDeviceQuestions } from './useDeviceQuestions';
import { useLostLine } from './useLostLine';

/**
 * In milliseconds. The provider's page opens first. While the member types a password, there is time to load the
 * home's code.
 */
const PAGE_OPENS = 1000;
const ERROR = 'signInError';

type Way = 'password' | 'biometrics';

/** Resolves to false once an attempt is over, such as when the member cancels. */
const untilOver = (attempt: AbortSignal) =>
  new Promise<false>(resolve => attempt.addEventListener('abort', () => resolve(false)));

/** The ways to sign in. `isServing` says whether members can currently sign in. */
export function useSignIn(isServing: () => Promise<boolean>) {
  const store = useStore<object>();
  const { navigate } = useModule<typeof layouts.frog>();
  const { accepts, keepSignIn, unlock } = useDeviceQuestions();
  const loadHomeAhead = useContext(HomeAheadContext);
  const isTaken = useRef(false);
  const [answer] = useState(takeAnswer);
  /** `return`: the provider's page leads back to an app that has been started anew meanwhile. */
  const [way, setWay] = useState<Way | 'return' | undefined>(answer && 'return');
  // Browsers load the app anew after a refused sign-in, because it ends the provider's session too.
  const [error, showError] = useState(() => readInTab<LoginError>(ERROR) ?? undefined);
  const setError = (reason: LoginError | undefined) => {
    keepInTab(ERROR, reason ?? null);
    showError(reason);
  };
  const [isDismissed, setDismissed] = useState(false);
  const { isWaiting, newLine, giveUp } = useLostLine();
  const isIn = useRef(false);
  // Whoever leaves the page before they are signed in doesn't expect their plan any more.
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        if (!isIn.current) endAttempt();
      }),
    [navigation],
  );
  const goOn = useEffectEvent((late: Promise<SignInCode>) =>
    begin('return', async attempt => enterWithCode(store, attempt, await late)),
  );
  useEffect(() => {
    if (answer) return void goOn(Promise.resolve(answer));
    // If this fails without a connection, pressing the button tries again.
    const listening = loadIdentityProvider().then(
      ({ onLateReturn }) => onLateReturn(late => void goOn(late)),
      () => {},
    );
    loadSessionStart().catch(() => {});
    return () => void listening.then(stop => stop?.());
  }, [answer]);

  const readFlags = () => settings.read(store.getState());
  const readUsers = async () => {
    const [credentials, saved] = await Promise.all([readCredentials(), readUserId()]);
    return { credentials, saved, shown: login.read(store.getState()).username ?? '' };
  };

  /** The stored sign-in is no longer valid. It is replaced at the next sign-in with a password. */
  const askForPassword = (reason: LoginError) => {
    store.dispatch(settings.actions.changeCredentialStored(false));
    setError(reason);
    return false;
  };

  /** Each resolves to whether the member is signed in. */
  const ways: Record<Way, (attempt: Attempt) => Promise<boolean>> = {
    async password(attempt) {
      sendEvent('login scenario', 'sign in', 'user clicked on sign in button ');
      const users = await readUsers();
      if (!(await accepts(lossByPassword(readFlags(), users)))) return false;
      const shown = login.read(store.getState()).username ?? '';
      const isSaved = users.saved !== '' && shown === maskUserId(users.saved);
      if (isSaved) tellOfDevice(store, 'userIdRetrieved');
      const { authorise } = await loadIdentityProvider();
      // On a slow line, the member may have canceled before this code was there.
      if (attempt.signal.aborted) return false;
      const userId = isSaved ? users.saved : shown;
      keepTexts(store.getState());
      const code = authorise(urlConfig.config, { userId, language: getLanguage(store.getState()) });
      return enterWithCode(store, attempt, await code);
    },
    async biometrics(attempt) {
      if (!(await Promise.race([isServing(), untilOver(attempt.signal)]))) return false;
      const loss = lossByBiometrics(readFlags(), await readUsers());
      if (!(await accepts(loss))) {
        if (loss === 'savedUserId') store.dispatch(settings.actions.changeSaveUserIdEnabled(true));
        return false;
      }
      if (loss === 'biometrics') return ways.password(attempt);
      const answer = await unlock();
      if (answer === 'FORGOTTEN') return askForPassword('biometricsChanged');
      if (answer !== 'AUTHENTICATED') return false;
      const isIn = await enterWithBiometrics(store, attempt);
      tellOfDevice(store, isIn ? 'credentialsRetrieved' : 'credentialsNotRetrieved');
      return isIn || askForPassword('passwordNeeded');
    },
  };

  /** Members wait here, where they can cancel. On an empty page, they would take it for a failure, and leave. */
  const loadPlan = async (attempt: Attempt) => {
    if (await loadHomeAhead()) return;
    const end = await attempt.untilReached();
    if (end) throw new SignInError(end);
    await loadHomeAhead();
  };

  const begin = async (chosen: Way | 'return', enter: (attempt: Attempt) => Promise<boolean>) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setDismissed(false);
    const { signal, finish } = beginAttempt(() => {
      giveUp();
      forgetTokens(store);
    });
    const attempt: Attempt = { untilReached: newLine(), signal };
    setWay(chosen);
    clearWebCookies();
    const ahead = setTimeout(loadHomeAhead, chosen === 'return' ? 0 : PAGE_OPENS);
    try {
      isIn.current = await enter(attempt);
      if (!isIn.current) return;
      void loadHomeAhead();
      if (await lacksDeviceTerms(store)) return navigate('touchTOU');
      const { touchEnabled, credentialStored } = readFlags();
      // If the device can't store the sign-in, the member is signed in all the same.
      if (touchEnabled && !credentialStored) await keepSignIn().catch(() => {});
      const { startSession } = await loadSessionStart();
      const session = getSession();
      const opening = startSession(store, () => loadPlan(attempt)).catch(fault => {
        // If this session has ended meanwhile, somebody else may have signed in.
        if (getSession() === session) forgetTokens(store);
        throw fault;
      });
      await Promise.race([opening, untilOver(signal)]);
    } catch (fault) {
      const reason = fault instanceof SignInError ? fault.reason : 'refused';
      // Members who have canceled know why it has closed.
      if (reason === 'dismissed') setDismissed(!signal.aborted);
      else if (reason !== 'closed') setError(reason);
    } finally {
      finish();
      clearTimeout(ahead);
      isTaken.current = false;
      isIn.current = false;
      setWay(undefined);
    }
  };
  const signIn = (chosen: Way) => begin(chosen, ways[chosen]);
  const closeError = () => (isWaiting ? giveUp() : setError(undefined));
  return { way, signIn, isDismissed, error: isWaiting ? 'waiting' : error, closeError } as const;
}
