import { useWindowDimensions } from 'react-native';

/** Whether two cards have room side by side. */
export const useIsWide = () => useWindowDimensions().width >= 700;
