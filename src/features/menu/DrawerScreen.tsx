import LogOut from 'lucide-react-native/icons/log-out';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { PageState } from '@/components/PageState';
import { usePanels } from '@/components/usePanels';
import type { Press } from '@/components/usePress';
import { appVersion } from '@/native/device';
import { NavigationService } from '@/navigation/NavigationService';
import type { SideMenuEntry, SideMenuSection } from '@/services/member/sideMenu';
import { signOut } from '@/session/signOut';
import { useTexts } from '@/session/texts';
import { LinkOutTerms } from './LinkOutTerms';
import { MenuSection } from './MenuSection';
import { NeedHelpCard } from './NeedHelpCard';

/** Always at the end of the menu, whatever the back end says. */
const SIGN_OUT = 'logOut';

interface DrawerScreenProps {
  sections: readonly SideMenuSection[];
  state: 'loading' | 'failed' | 'shown';
  onRetry: Press;
  close: () => void;
}

/** The menu's sections, one of them open, and the way out. */
export function DrawerScreen({ sections, state, onRetry, close }: DrawerScreenProps) {
  const dispatch = useDispatch();
  const texts = useTexts('hamburgerMenu');
  const [linkOut, setLinkOut] = useState<SideMenuEntry>();
  const panel = usePanels(
    sections.map(({ id }) => id),
    { open: ['menu'], oneAtATime: true },
  );
  const openLink = (responseURL?: string) => {
    close();
    NavigationService.open('webView', { responseURL });
  };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View>
        <PageState state={state} onRetry={onRetry}>
          {sections
            .filter(({ id }) => id !== SIGN_OUT)
            .map(section => (
              <MenuSection
                key={section.id}
                section={section}
                panel={panel(section.id)}
                close={close}
                askForTerms={setLinkOut}
              >
                {section.id === 'support' ? <NeedHelpCard /> : null}
              </MenuSection>
            ))}
        </PageState>
      </View>
      <View style={styles.end}>
        <AppButton kind="link" title={texts.logOut} icon={LogOut} onPress={() => signOut(dispatch)} />
        <AppText variant="note">{texts.version.replace('[version]', appVersion)}</AppText>
      </View>
      {linkOut ? (
        <LinkOutTerms
          entry={linkOut.id}
          onAccept={() => openLink(linkOut.screen)}
          onClose={() => setLinkOut(undefined)}
        />
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  end: { alignItems: 'flex-start', paddingHorizontal: 20, paddingVertical: 15, gap: 5 },
});
