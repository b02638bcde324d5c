/*
 * Builds a navigator from React Navigation's drawer router and the drawer layout, and draws only
 * the focused screen. The router's state alone says whether the menu is open. A gesture or `close`
 * dispatches an action, the state changes, and the next render hands the new `isOpen` to the
 * drawer, the menu and the screen beneath.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  DrawerActions,
  type DrawerNavigationState,
  DrawerRouter,
  type EventMapBase,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import { Inert } from '@/components/page/Inert';
import { useHasShortLines } from '@/components/text/useHasShortLines';
import { useTexts } from '@/member/texts';
import { useReducedMotion } from '@/native/device/useReducedMotion';
import { colors } from '@/themes/colors';
import { menuFrame, unmovedMenu } from './menuStyles';

export interface MenuProps {
  isOpen: boolean;
  close: () => void;
}

type Screens = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  DrawerNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
>;

/** One screen, with the side menu that slides over it. */
function MenuFrame({ menu, ...screens }: Screens & { menu: (menu: MenuProps) => ReactNode }) {
  const texts = useTexts('general');
  const isStill = useReducedMotion();
  const hasShortLines = useHasShortLines();
  const { state, descriptors, navigation, render } = useNavigationBuilder(DrawerRouter, screens);
  // The router keeps an entry of type 'drawer' in its history only while the drawer differs from
  // its default, which is closed unless a navigator sets another.
  const isOpen = state.history.some(({ type }) => type === 'drawer');
  // The target ties the action to this navigator, so that no other drawer answers it.
  const turn = (action: { type: string }) => () => navigation.dispatch({ ...action, target: state.key });
  const close = turn(DrawerActions.closeDrawer());
  // `render` supplies the contexts that the screens need. In `drawerStyle` the last width wins: on
  // a phone, the 0 of `unmovedMenu` beats the '100%' of `whole` while the menu is closed.
  return render(
    <Drawer
      open={isOpen}
      onOpen={turn(DrawerActions.openDrawer())}
      onClose={close}
      renderDrawerContent={() => menu({ isOpen, close })}
      drawerPosition="right"
      drawerStyle={[styles.menu, hasShortLines && styles.whole, isStill && !isOpen && unmovedMenu]}
      overlayAccessibilityLabel={texts.close}
      // The edge of the screen is for the system's own gesture. A swipe only closes the menu.
      swipeEdgeWidth={0}
      style={menuFrame}
    >
      <Inert isInert={isOpen} style={styles.screen}>
        {descriptors[state.routes[state.index]?.key ?? '']?.render()}
      </Inert>
    </Drawer>,
  );
}

export const createMenuFrame = createNavigatorFactory(MenuFrame);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  menu: { backgroundColor: colors.backgroundPrimary },
  /** On a small phone, large text needs the full width. */
  whole: { width: '100%' },
});
