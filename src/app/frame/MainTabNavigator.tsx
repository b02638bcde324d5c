/*
 * Stacks the signed-in side in layers: the side menu's context and the help window outermost, then
 * the frame that slides the menu, then a single screen with the route stack and its tab bar. The
 * frame owns whether the menu is open and passes `isOpen` and `close` down. The menu adds only a
 * note that it has been open once.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Inert } from '@/components/page/Inert';
import { Boundary } from '@/components/text/Boundary';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { PicturedPage } from '@/native/files/pagePicture';
import { useEscape } from '@/native/input/useEscape';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { openSideMenu, SideMenuContext } from '@/navigation/SideMenuContext';
import { SIGNED_IN } from '../routes';
import { StartAgain } from '../StartAgain';
import { WithTabBar } from '../tabBar/WithTabBar';
import { createMenuFrame, type MenuProps } from './MenuFrame';
import { RouteStack } from './RouteStack';
import { useLetterLeft } from './useLetterLeft';
import { WithHelp } from './WithHelp';

/**
 * Made once for the module. A navigator made during a render would be a new component type each
 * time, and React would remount the pages inside it.
 */
const Frame = createMenuFrame();
const loadMenu = () => import('@/features/menu/DrawerScreenContainer');
const loadNotifications = () => import('@/features/notifications/NotificationList');

/** The signed-in side: a stack of pages above the tab bar, and the side menu. */
export default function MainTabNavigator() {
  useLetterLeft();
  return (
    <SideMenuContext value={openSideMenu}>
      <WithHelp>
        <Frame.Navigator menu={(menu: MenuProps) => <SideMenu {...menu} />}>
          <Frame.Screen name="dashboard" component={SignedInPages} />
        </Frame.Navigator>
      </WithHelp>
    </SideMenuContext>
  );
}

const SignedInPages = () => (
  <PicturedPage>
    <Boundary where="the tab bar" fallback={draw => <StartAgain onPress={draw} />}>
      <RouteStack
        routes={SIGNED_IN}
        frame={({ state, children }) => <WithTabBar pages={state.routes}>{children}</WithTabBar>}
      />
    </Boundary>
  </PicturedPage>
);

/** The menu's code and data load when it first opens. */
function SideMenu({ isOpen, close }: MenuProps) {
  const { menu } = useTexts('general');
  const [wasOpened, setOpened] = useState(false);
  // Setting state while rendering makes React run this component again before it draws the
  // children. `wasOpened` never returns to false, so this can't loop, and a closed menu stays
  // mounted with its state.
  if (isOpen && !wasOpened) setOpened(true);
  useHardwareBack(() => {
    close();
    return true;
  }, isOpen);
  useEscape(close, isOpen);
  // Making the element loads nothing yet. `loadNotifications` can run only once the menu draws it.
  const notifications = <Loaded isPart load={loadNotifications} props={{ onOpen: close }} />;
  return (
    <Inert isInert={!isOpen} takesFocus role="dialog" aria-label={menu} style={styles.fill}>
      {wasOpened ? <Loaded load={loadMenu} props={{ isOpen, close, notifications }} /> : null}
    </Inert>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
