import { useWindowDimensions } from 'react-native';

/** From this width on two cards stand side by side. */
const wide = 700;

export const useIsWide = () => useWindowDimensions().width >= wide;
