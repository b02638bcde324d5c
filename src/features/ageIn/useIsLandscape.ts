import { useWindowDimensions } from 'react-native';
import { useIsWide } from '@/components/page/useIsWide';

/** True on tablets in landscape, where more fits side by side. */
export function useIsLandscape() {
  const { width, height } = useWindowDimensions();
  return useIsWide() && width > height;
}
