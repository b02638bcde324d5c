import {
  createDrawerNavigator,
  type DrawerContentComponentProps,
  getDrawerStatusFromState,
  useDrawerStatus,
} from '@react-navigation/drawer';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/page/Boundary';
import { Inert } from '@/components/page/Inert';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { useHardwareBack } from '@/native/useHardwareBack';
import { useReducedMotion } from '@/native/useReducedMotion';
import { openSideMenu, SideMenuContext } from '@/navigation/SideMenuContext';
import { colors } from '@/themes/colors';
import { SIGNED_IN } from '../routes';
import { StartAgain } from '../StartAgain';
import { WithTabBar } from '../tabBar/WithTabBar';
import { menuFrame, unmovedMenu } from './menuFrame';
import { RouteStack } from './RouteStack';
import { useLetterLeft } from './useLetterLeft';
import { WithHelp } from './WithHelp';

const Drawer = createDrawerNavigator();
const loadMenu = () => import('@/features/menu/DrawerScreenContainer');
const loadNotifications = () => import('@/features/notifications/NotificationList');

/** The signed-in side: a stack of pages over the tab bar, and the side menu beside it. */
export default function MainTabNavigator() {
  const { close } = useTexts('general');
  const isStill = useReducedMotion();
  useLetterLeft();
  return (
    <SideMenuContext value={openSideMenu}>
      <WithHelp>
        <View style={menuFrame}>
          <Drawer.Navigator
            drawerContent={props => <SideMenu {...props} />}
            screenOptions={({ navigation }) => ({
              headerShown: false,
              drawerPosition: 'right',
              drawerType: 'front',
              drawerStyle: [
                styles.menu,
                isStill && getDrawerStatusFromState(navigation.getState()) === 'closed' && unmovedMenu,
              ],
              overlayAccessibilityLabel: close,
              // The phone's edge belongs to the system's own gesture; a swipe closes the menu.
              swipeEdgeWidth: 0,
            })}
          >
            <Drawer.Screen name="dashboard" component={SignedInPages} />
          </Drawer.Navigator>
        </View>
      </WithHelp>
    </SideMenuContext>
  );
}

function SignedInPages() {
  const isMenuOpen = useDrawerStatus() === 'open';
  return (
    <Inert isInert={isMenuOpen} style={styles.fill}>
      <Boundary where="the tab bar" fallback={draw => <StartAgain onPress={draw} />}>
        <RouteStack
          routes={SIGNED_IN}
          frame={({ state, children }) => <WithTabBar pages={state.routes}>{children}</WithTabBar>}
        />
      </Boundary>
    </Inert>
  );
}

/** The menu's code and data come when it first opens. */
function SideMenu({ navigation }: DrawerContentComponentProps) {
  const { menu } = useTexts('general');
  const isOpen = useDrawerStatus() === 'open';
  const close = navigation.closeDrawer;
  const [wasOpened, setOpened] = useState(false);
  if (isOpen && !wasOpened) setOpened(true);
  useHardwareBack(() => {
    close();
    return true;
  }, isOpen);
  const notifications = <Loaded isPart load={loadNotifications} props={{ onOpen: close }} />;
  return (
    <Inert isInert={!isOpen} takesFocus role="dialog" aria-label={menu} style={styles.fill}>
      {wasOpened ? <Loaded load={loadMenu} props={{ isOpen, close, notifications }} /> : null}
    </Inert>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  menu: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0, backgroundColor: colors.backgroundPrimary },
});
