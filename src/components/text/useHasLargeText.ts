import { useWindowDimensions } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

const LARGE = 1.3;

/** Whether the member reads text so large that what else stands side by side needs lines of its own. */
export const useHasLargeText = () => fontPoints(1) * useWindowDimensions().fontScale > LARGE;
