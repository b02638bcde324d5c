import { useWindowDimensions } from 'react-native';
import { touchSize } from '@/themes/metrics';

/** So wide is a month whose days a thumb can't miss. */
export const WEEK = 7 * touchSize;

/** What such a month lacks on small phones, at each side, where so many points are free beside it. */
export const useMissingRoom = (beside: number) =>
  Math.max(0, (WEEK - useWindowDimensions().width) / 2 + beside);
