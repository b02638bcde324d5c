import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { FeatureModule } from '@/module/FeatureModule';
import { atHand } from '@/module/Loaded';
import { settings } from '@/session/settings';
import LoginScreen from './LoginScreen';
import { layouts } from './screens';
import type { Visit } from './useVisit';

// It comes with the app itself.
atHand(LoginScreen, layouts.frog.login);

/** The sign-in. It always starts with English texts, whatever language the member before used. */
export default function LoginContainer({ origin, userId }: Visit) {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(settings.actions.contentManagementRequest({ language: 'en' }));
  }, [dispatch]);
  return <FeatureModule name="Login" layouts={layouts} layout="frog" params={{ origin, userId }} />;
}
