import { useWindowDimensions } from 'react-native';
import { wideWindow } from '@/themes/metrics';

/** Whether two cards have room side by side. */
export const useIsWide = () => useWindowDimensions().width >= wideWindow;
