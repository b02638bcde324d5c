import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { letPhoneTurn } from '@/native/device/orientation';
import { useWithoutTabBar } from '@/session/useWithoutTabBar';
import { isTablet } from '@/themes/metrics';

/** Lets the phone be turned while the card is open. In landscape, there is no room for the tab bar. */
export function useRoomToTurn() {
  const isOpen = useIsFocused();
  const { width, height } = useWindowDimensions();
  useEffect(() => (isOpen ? letPhoneTurn() : undefined), [isOpen]);
  useWithoutTabBar(isOpen && !isTablet && width > height);
}
