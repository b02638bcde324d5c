import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FeatureModule } from '@/module/FeatureModule';
import { atHand } from '@/native/page/useCode';
import { getLanguageOfSignIn, settings } from '@/session/settings';
import { bringTexts } from './keptTexts';
import LoginScreen from './LoginScreen';
import { layouts } from './screens';
import type { Visit } from './useVisit';

// This screen is part of the app's main code.
atHand(LoginScreen, layouts.frog.login);

/** The sign-in page. Its language is the one that was chosen on this device, or else the device's own. */
export default function LoginContainer(visit: Visit) {
  const dispatch = useDispatch();
  const language = useSelector(getLanguageOfSignIn);
  const isChoiceKnown = useSelector((root: object) => settings.read(root).isChoiceKnown);
  useEffect(() => {
    if (isChoiceKnown) dispatch(bringTexts(language));
  }, [dispatch, language, isChoiceKnown]);
  return <FeatureModule name="Login" layouts={layouts} layout="frog" params={{ ...visit }} />;
}
