import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDispatch } from 'react-redux';
import { startOrientationRules } from '@/native/device/orientation';
import { settings } from '@/session/settings';

/** Stores whether the app is upright or on its side. */
export function useOrientation() {
  const dispatch = useDispatch();
  const { width, height } = useWindowDimensions();
  const isPortrait = height > width;
  useEffect(startOrientationRules, []);
  useEffect(() => {
    dispatch(settings.actions.changeOrientation(isPortrait));
  }, [isPortrait, dispatch]);
}
