import { useEffect, useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Tile } from '@/components/cards/Tile';
import { TileGrid } from '@/components/cards/TileGrid';
import { Inert } from '@/components/page/Inert';
import { AppText } from '@/components/text/AppText';
import { later } from '@/components/text/later';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { navigationRef } from '@/navigation/NavigationService';
import { colors } from '@/themes/colors';
import { isTablet, textColumn } from '@/themes/metrics';
import type { Tab } from './useTabs';

/** Without a connection, only the destinations are shown. */
const PreviewPane = later(() => import('@/features/home/overlay/PreviewPane'));

interface NavigationOverlayProps {
  tab: Tab;
  onClose: () => void;
}

/** Opens above the older tab bar: the pages of one of its tabs, with a preview of what matters most. */
export function NavigationOverlay({ tab, onClose }: NavigationOverlayProps) {
  const goToPage = useGoToPage();
  const { close } = useTexts('general');
  useHardwareBack(() => {
    onClose();
    return true;
  });
  const leave = useEffectEvent(onClose);
  useEffect(() => navigationRef.addListener('state', () => leave()), []);

  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <Pressable role="button" aria-label={close} onPress={onClose} style={styles.dimmed} />
      <Inert isInert={false} takesFocus role="dialog" aria-label={tab.title} style={styles.panel}>
        <ScrollView contentContainerStyle={styles.column}>
          <AppText variant="heading">{tab.title}</AppText>
          <PreviewPane tab={tab.key} />
          <TileGrid perLine={isTablet ? 5 : 3}>
            {tab.destinations?.map(({ key, title = '' }) => (
              <Tile
                key={key}
                face="sign"
                destination={key}
                title={title}
                onPress={() => goToPage({ on: 'menu', key })}
              />
            ))}
          </TileGrid>
        </ScrollView>
      </Inert>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { justifyContent: 'flex-end' },
  dimmed: { flex: 1, minHeight: 60, backgroundColor: 'rgba(34, 33, 33, 0.6)' },
  panel: { flexShrink: 1, backgroundColor: colors.modalBackgroundPrimary },
  column: { width: '100%', maxWidth: textColumn, alignSelf: 'center', padding: 20, gap: 15 },
});
