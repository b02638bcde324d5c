import { useEffect } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { AppNavigation } from '@/app/frame/AppNavigation';
import { AlertHost } from '@/components/feedback/AlertHost';
import { RecordingMark } from '@/components/text/RecordingMark';
import { useLanguage } from '@/member/useLanguage';
import { activityProps } from '@/native/input/activity';
import { useSpokenLanguage } from '@/native/speech/useSpokenLanguage';
import { dropExpiredForms } from '@/session/keptForms';
import { settings } from '@/session/settings';
import { useCardAhead } from './useCardAhead';
import { useIncomingLinks } from './useIncomingLinks';
import { useOrientation } from './useOrientation';
import { useSessionEnd } from './useSessionEnd';
import { useStoredLanguage } from './useStoredLanguage';

/** The root of the app: everything that belongs to no single page. */
export function RootContainer() {
  const dispatch = useDispatch();
  const isSessionOver = useSessionEnd();
  const spokenLanguage = useSpokenLanguage(useLanguage());
  useOrientation();
  useStoredLanguage();
  useCardAhead();
  // A link that arrives while the session ends belongs to the next session.
  useIncomingLinks(isSessionOver);
  useEffect(dropExpiredForms, []);
  useEffect(() => {
    dispatch(settings.actions.eventSessionRequest({}));
  }, [dispatch]);
  return (
    <RecordingMark as="masked" style={styles.app} {...spokenLanguage} {...activityProps}>
      <StatusBar barStyle="dark-content" />
      <AppNavigation />
      <AlertHost />
    </RecordingMark>
  );
}

// Otherwise browsers widen the page to include what is hidden beside it, such as the side menu.
const styles = StyleSheet.create({ app: { flex: 1, overflow: 'hidden' } });
