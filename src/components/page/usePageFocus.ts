import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones put their screen reader on a new page by themselves. */
export const usePageFocus = (_main: RefObject<View | null>) => {};
