import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDispatch } from 'react-redux';
import { startOrientationRules } from '@/native/device/orientation';
import { settings } from '@/session/settings';

/** Tells everybody how the app is held. */
export function useOrientation() {
  const dispatch = useDispatch();
  const { width, height } = useWindowDimensions();
  const isPortrait = height > width;
  useEffect(startOrientationRules, []);
  useEffect(() => {
    dispatch(settings.actions.changeOrientation(isPortrait));
  }, [isPortrait, dispatch]);
}
