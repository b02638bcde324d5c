import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { FeatureModule } from '@/module/FeatureModule';
import { atHand } from '@/module/Loaded';
import { deviceLanguage } from '@/native/deviceLanguage';
import { settings } from '@/session/settings';
import LoginScreen from './LoginScreen';
import { layouts } from './screens';
import type { Visit } from './useVisit';

// It comes with the app itself.
atHand(LoginScreen, layouts.frog.login);

/** The sign-in. It speaks the device's language, whatever the member before used. */
export default function LoginContainer({ origin, userId }: Visit) {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(settings.actions.contentManagementRequest({ language: deviceLanguage() }));
  }, [dispatch]);
  return <FeatureModule name="Login" layouts={layouts} layout="frog" params={{ origin, userId }} />;
}
