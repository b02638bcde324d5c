import { useWindowDimensions } from 'react-native';
import { touchSize } from '@/themes/metrics';

/** The width of a month whose days are easy to press. */
const WEEK = 7 * touchSize;

/** The space left on each side of a calendar with this much next to it. Below 0, it needs some of that. */
export const useSpareRoom = (beside: number) => (useWindowDimensions().width - beside - WEEK) / 2;
