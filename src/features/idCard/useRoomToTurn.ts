import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { letPhoneTurn } from '@/native/device/orientation';
import { useWithoutTabBar } from '@/session/useWithoutTabBar';
import { isTablet } from '@/themes/metrics';

/**
 * Lets the phone be turned while the card is open. True in landscape, where there is no room for the header and tab
 * bar.
 */
export function useRoomToTurn() {
  const isOpen = useIsFocused();
  const { width, height } = useWindowDimensions();
  const needsRoom = isOpen && !isTablet && width > height;
  useEffect(() => (isOpen ? letPhoneTurn() : undefined), [isOpen]);
  useWithoutTabBar(needsRoom);
  return needsRoom;
}
