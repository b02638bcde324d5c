import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Press } from '@/components/buttons/usePress';
import { usePanels } from '@/components/cards/usePanels';
import { BiometricSwitch } from '@/components/deviceSignIn/BiometricSwitch';
import { SavedUserIdSwitch } from '@/components/deviceSignIn/SavedUserIdSwitch';
import { SignOutLink } from '@/components/deviceSignIn/SignOutLink';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { omniChannel } from '@/member/omniChannel';
import { useTexts } from '@/member/texts';
import { appVersion } from '@/native/device/device';
import { sendEvent } from '@/services/analytics';
import type { SideMenuEntry, SideMenuSection } from '@/services/member/sideMenu';
import { fill } from '@/texts/fill';
import { MenuSection } from './MenuSection';
import { NeedHelpCard } from './NeedHelpCard';
import { useOpenedFromTray } from './useOpenedFromTray';

/** Always last in the menu, whatever the back end sends. */
const SIGN_OUT = 'logOut';
const NOTIFICATIONS = 'notifications';

/** Content below the back end's entries, by section. */
const BELOW = new Map([
  [
    'settings',
    <Fragment key="device">
      <BiometricSwitch />
      <SavedUserIdSwitch />
    </Fragment>,
  ],
]);

/**
 * The menu if the back end doesn't answer, because that's when members are most likely to need help or another
 * language.
 */
const AT_HAND: readonly SideMenuSection[] = [
  { id: NOTIFICATIONS },
  { id: 'support', subMenus: [{ id: 'contactUs', screen: 'SupportScreen' }] },
  { id: 'settings', subMenus: [{ id: 'english' }, { id: 'spanish' }, { id: 'pushNotification' }] },
];

export interface DrawerScreenProps {
  sections: readonly SideMenuSection[];
  state: 'loading' | 'failed' | 'shown';
  onRetry: Press;
  close: () => void;
  /** The notifications that the plan has sent to the member's phone. */
  notifications: ReactNode;
}

/** The menu's sections, of which one is open at a time, and the button to sign out. */
export function DrawerScreen(props: DrawerScreenProps) {
  const { sections: received, state, onRetry, close, notifications } = props;
  const sections = state === 'failed' ? AT_HAND : received;
  const dispatch = useDispatch();
  const texts = useTexts('hamburgerMenu');
  const panel = usePanels(
    sections.map(({ id }) => id),
    { open: ['menu'], oneAtATime: true },
  );
  useOpenedFromTray(panel(NOTIFICATIONS));
  const { leave, terms } = useLeaveApp(({ id, screen }: SideMenuEntry) => {
    sendEvent('HamburgerMenu Support Page', 'support page', 'user read aand accepting terms of use');
    const activity = { activity: 'ThirdPartyLinkOut', task: `${id}_link` };
    dispatch(omniChannel.actions.actionUpdateActivityRequest(activity));
    close();
    openWebPage(screen);
  });
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View>
        <PageState state={state} onRetry={onRetry} />
        {sections
          .filter(({ id }) => id !== SIGN_OUT)
          .map(section => (
            <MenuSection
              key={section.id}
              section={section}
              panel={panel(section.id)}
              close={close}
              askForTerms={leave}
              above={section.id === 'support' ? <NeedHelpCard close={close} /> : undefined}
              below={section.id === NOTIFICATIONS ? notifications : BELOW.get(section.id)}
            />
          ))}
      </View>
      <View style={styles.end}>
        <SignOutLink />
        <AppText variant="note">{fill(texts.version, { version: appVersion })}</AppText>
      </View>
      {terms}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  end: { alignItems: 'flex-start', paddingHorizontal: 20, paddingVertical: 15, gap: 5 },
});
