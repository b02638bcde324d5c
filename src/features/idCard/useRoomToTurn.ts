import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDispatch } from 'react-redux';
import { letPhoneTurn } from '@/native/orientation';
import { settings } from '@/session/settings';
import { isTablet } from '@/themes/metrics';

/** A phone can be turned while the card is open. Lying down, it has no room for the tab bar. */
export function useRoomToTurn() {
  const dispatch = useDispatch();
  const isOpen = useIsFocused();
  const { width, height } = useWindowDimensions();
  const needsRoom = isOpen && !isTablet && width > height;
  useEffect(() => (isOpen ? letPhoneTurn() : undefined), [isOpen]);
  useEffect(() => {
    if (!needsRoom) return;
    const showTabBar = settings.actions.showBottomTabBarReducer;
    dispatch(showTabBar(false));
    return () => void dispatch(showTabBar(true));
  }, [needsRoom, dispatch]);
}
