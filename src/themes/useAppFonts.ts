import { loadAsync, useFonts } from 'expo-font';
import { useEffect, useState } from 'react';

/** What the first screens are set in. */
const firstFonts = {
  'LibreBaskerville-Bold': require('@expo-google-fonts/libre-baskerville/700Bold/LibreBaskerville_700Bold.ttf'),
  'Sarabun-Regular': require('@expo-google-fonts/sarabun/400Regular/Sarabun_400Regular.ttf'),
  'Sarabun-Bold': require('@expo-google-fonts/sarabun/700Bold/Sarabun_700Bold.ttf'),
};

const laterFonts = {
  'Sarabun-Medium': require('@expo-google-fonts/sarabun/500Medium/Sarabun_500Medium.ttf'),
  'Sarabun-Italic': require('@expo-google-fonts/sarabun/400Regular_Italic/Sarabun_400Regular_Italic.ttf'),
};

const longestWait = 1000;

/** True once the app may draw: with its fonts, or without them when they are late or missing. */
export function useAppFonts() {
  const [loaded, failure] = useFonts(firstFonts);
  const [waited, setWaited] = useState(false);
  const ready = loaded || failure !== null;

  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), longestWait);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    // Text that misses one of these is drawn in the device's own font.
    if (ready) loadAsync(laterFonts).catch(() => undefined);
  }, [ready]);

  return ready || waited;
}
