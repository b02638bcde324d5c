import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { openPlan } from '@/member/openPlan';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { signOut } from '@/session/signOut';
import { changeServiceError } from '@/slices/actions';

interface DefaultErrorMessageProps {
  /** What lies below does not work either: start again from the first page. */
  resetNav?: boolean;
  /** The member is signed in, but their session did not start. */
  startsSession?: boolean;
}

/** Says that something did not load, and leads back to where it can be tried again. */
export default function DefaultErrorMessage({ resetNav, startsSession }: DefaultErrorMessageProps) {
  const store = useStore<object>();
  const { dispatch } = store;
  const texts = useTexts('pages');
  const isSignedIn = useSelector((root: object) => Boolean(login.read(root).accessToken));
  // The failure is told. Whoever reads it next would tell it again.
  useEffect(() => {
    dispatch(changeServiceError(null));
  }, [dispatch]);

  const tryAgain = () => {
    if (startsSession) return openPlan(store);
    return resetNav ? NavigationService.replace(isSignedIn ? 'home' : 'login') : NavigationService.goBack();
  };
  return (
    <Screen headerless tellsPlan>
      <PageState state="failed" onRetry={tryAgain} />
      {isSignedIn ? <AppButton kind="link" title={texts.signOut} onPress={() => signOut(dispatch)} /> : null}
    </Screen>
  );
}
