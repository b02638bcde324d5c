import type { ViewStyle } from 'react-native';
import { MARGIN } from './sideways';

const pinned = { position: 'sticky', left: MARGIN } as unknown as ViewStyle;

/** Browsers can do this with CSS alone. */
export const usePinning = () => ({ onScroll: undefined, pinned });
