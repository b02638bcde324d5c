import { useWindowDimensions } from 'react-native';
import { wideWindow } from '@/themes/metrics';

/** Whether two cards fit side by side. */
export const useIsWide = () => useWindowDimensions().width >= wideWindow;
