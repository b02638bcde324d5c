import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { letPhoneTurn } from '@/native/device/orientation';
import { useWithoutTabBar } from '@/session/useWithoutTabBar';
import { isTablet } from '@/themes/metrics';

/** A phone can be turned while the card is open. Lying down, it has no room for header and tab bar: tells when. */
export function useRoomToTurn() {
  const isOpen = useIsFocused();
  const { width, height } = useWindowDimensions();
  const needsRoom = isOpen && !isTablet && width > height;
  useEffect(() => (isOpen ? letPhoneTurn() : undefined), [isOpen]);
  useWithoutTabBar(needsRoom);
  return needsRoom;
}
