import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { letPhoneTurn } from '@/native/orientation';
import { useWithoutTabBar } from '@/session/useWithoutTabBar';
import { isTablet } from '@/themes/metrics';

/** A phone can be turned while the card is open. Lying down, it has no room for the tab bar. */
export function useRoomToTurn() {
  const isOpen = useIsFocused();
  const { width, height } = useWindowDimensions();
  useEffect(() => (isOpen ? letPhoneTurn() : undefined), [isOpen]);
  useWithoutTabBar(isOpen && !isTablet && width > height);
}
