import { useWindowDimensions } from 'react-native';
import { useIsWide } from '@/components/page/useIsWide';

/** Whether a tablet lies on its side, so that more fits beside each other. */
export function useIsLandscape() {
  const { width, height } = useWindowDimensions();
  return useIsWide() && width > height;
}
