import { useWindowDimensions } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

const LARGE = 1.3;

/** Whether the member's text is so large that elements next to each other need separate lines. */
export const useHasLargeText = () => fontPoints(1) * useWindowDimensions().fontScale > LARGE;
