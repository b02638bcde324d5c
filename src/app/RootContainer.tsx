import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { AlertHost } from '@/components/AlertHost';
import { AppNavigation } from '@/navigation/AppNavigation';
import { settings } from '@/session/settings';
import { useAppFonts } from '@/themes/useAppFonts';

/** What no screen owns: the back end's event session, the deep-link table, alerts. */
export function RootContainer() {
  const dispatch = useDispatch();
  useAppFonts();
  useEffect(() => {
    dispatch(settings.actions.deepLinkContentRequest({ language: 'en' }));
    dispatch(settings.actions.eventSessionRequest({}));
  }, [dispatch]);
  return (
    <>
      <StatusBar style="dark" />
      <AppNavigation />
      <AlertHost />
    </>
  );
}
