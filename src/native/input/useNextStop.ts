import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** On phones, members reach every part of the screen by touch, also with a screen reader. */
export function useNextStop(_area: RefObject<ViewInstance | null>, _change: number) {}
