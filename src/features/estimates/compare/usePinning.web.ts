import type { ViewStyle } from 'react-native';
import { MARGIN } from './sideways';

const pinned = { position: 'sticky', left: MARGIN } as unknown as ViewStyle;

/** Browsers know how to keep something in its place. */
export const usePinning = () => ({ onScroll: undefined, pinned });
