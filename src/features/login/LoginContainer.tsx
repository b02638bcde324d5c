import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FeatureModule } from '@/module/FeatureModule';
import { atHand } from '@/native/page/useCode';
import { getLanguageOfSignIn, settings } from '@/session/settings';
import LoginScreen from './LoginScreen';
import { layouts } from './screens';
import type { Visit } from './useVisit';

// It comes with the app itself.
atHand(LoginScreen, layouts.frog.login);

/** The sign-in. It speaks the language that was chosen on this device, and the device's own before. */
export default function LoginContainer(visit: Visit) {
  const dispatch = useDispatch();
  const language = useSelector(getLanguageOfSignIn);
  useEffect(() => {
    dispatch(settings.actions.contentManagementRequest({ language }));
  }, [dispatch, language]);
  return <FeatureModule name="Login" layouts={layouts} layout="frog" params={{ ...visit }} />;
}
