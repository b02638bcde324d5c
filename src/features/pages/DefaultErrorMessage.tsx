import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { FailedStart } from '@/features/planChoice/parts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { isPlanOpen } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { changeServiceError } from '@/slices/actions';

interface DefaultErrorMessageProps {
  /** The pages below don't work either, so the app must start again from the first page. */
  resetNav?: boolean;
  /** The plan that didn't open was selected from several. */
  fromChoice?: boolean;
}

/** Says that something couldn't be loaded, and returns to a page from which the member can try again. */
export default function DefaultErrorMessage({ resetNav, fromChoice }: DefaultErrorMessageProps) {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('pages');
  const isSignedIn = useSelector((root: object) => Boolean(login.read(root).accessToken));
  // The page must not change while the next one is opening.
  const [isOfStart] = useState(() => isSignedIn && !isPlanOpen(getState()));
  // Clears the failure, so that no other page shows it again.
  useEffect(() => {
    dispatch(changeServiceError(null));
  }, [dispatch]);

  if (isOfStart) return <FailedStart fromChoice={fromChoice} />;
  const tryAgain = () =>
    resetNav ? NavigationService.replace(isSignedIn ? 'home' : 'login') : NavigationService.goBack();
  return (
    <Screen headerless tellsPlan>
      <PageState state="failed" onRetry={tryAgain} />
      {isSignedIn ? <AppButton kind="link" title={texts.signOut} onPress={() => signOut(dispatch)} /> : null}
    </Screen>
  );
}
