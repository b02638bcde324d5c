import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppText } from '@/components/AppText';
import { LinkRow } from '@/components/LinkRow';
import { useHardwareBack } from '@/native/useHardwareBack';
import { useTexts } from '@/session/texts';
import { colors } from '@/themes/colors';
import { textColumn } from '@/themes/metrics';
import { Inert } from '../Inert';
import { openKey } from '../openKey';
import type { Tab } from './useTabs';

interface NavigationOverlayProps {
  tab: Tab;
  onClose: () => void;
}

/** Rises above the older tab bar: the pages behind one of its tabs. */
export function NavigationOverlay({ tab, onClose }: NavigationOverlayProps) {
  const store = useStore<object>();
  const { close } = useTexts('general');
  useHardwareBack(() => {
    onClose();
    return true;
  });

  const open = (key: string) => {
    onClose();
    openKey(store.getState(), key);
  };
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <Pressable role="button" aria-label={close} onPress={onClose} style={styles.dimmed} />
      <Inert isInert={false} takesFocus role="dialog" aria-label={tab.title} style={styles.panel}>
        <ScrollView contentContainerStyle={styles.column}>
          <AppText variant="heading">{tab.title}</AppText>
          {tab.destinations?.map(({ key, title = '' }) => (
            <View key={key} style={styles.row}>
              <LinkRow title={title} onPress={() => open(key)} />
            </View>
          ))}
        </ScrollView>
      </Inert>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { justifyContent: 'flex-end' },
  dimmed: { flex: 1, minHeight: 60, backgroundColor: 'rgba(34, 33, 33, 0.6)' },
  panel: { flexShrink: 1, backgroundColor: colors.modalBackgroundPrimary },
  column: { width: '100%', maxWidth: textColumn, alignSelf: 'center', padding: 20, paddingBottom: 10 },
  row: { borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
});
