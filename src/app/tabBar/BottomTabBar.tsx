import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RecordingMark } from '@/components/text/RecordingMark';
import { colors } from '@/themes/colors';
import { TabButton } from './TabButton';
import type { Tab } from './useTabs';

/** From this width on, labels fit next to their icons. */
const wide = 600;

interface BottomTabBarProps {
  tabs: readonly Tab[];
  selected?: Tab;
  onPress: (tab: Tab) => void;
}

export function BottomTabBar({ tabs, selected, onPress }: BottomTabBarProps) {
  const { width } = useWindowDimensions();
  const { bottom, left, right } = useSafeAreaInsets();
  return (
    <RecordingMark
      as="shown"
      role="navigation"
      style={[styles.bar, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}
    >
      <View role="tablist" style={styles.tabs}>
        {tabs.map(tab => (
          <TabButton
            key={tab.key}
            tab={tab}
            isSelected={tab.key === selected?.key}
            inLine={width >= wide}
            onPress={() => onPress(tab)}
          />
        ))}
      </View>
    </RecordingMark>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.tabBarBorderSecondary,
    backgroundColor: colors.tabBarBackgroundColorPrimary,
  },
  tabs: { flexDirection: 'row', width: '100%', maxWidth: 900 },
});
