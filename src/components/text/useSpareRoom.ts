import { useWindowDimensions } from 'react-native';
import { touchSize } from '@/themes/metrics';

/** So wide is a month whose days a thumb can't miss. */
const WEEK = 7 * touchSize;

/** What is left of the window at each side of a calendar with so much beside it. Below 0, it needs some of that. */
export const useSpareRoom = (beside: number) => (useWindowDimensions().width - beside - WEEK) / 2;
