import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { fonts } from '@/themes/fonts';
import { labelFont } from './labelFont';
import type { Tab } from './useTabs';

interface TabButtonProps {
  tab: Tab;
  isSelected: boolean;
  /** Puts the label next to the icon, in wide windows. */
  inLine: boolean;
  onPress: () => void;
}

export function TabButton({ tab, isSelected, inLine, onPress }: TabButtonProps) {
  const { unread } = useTexts('tabBar');
  const color = isSelected ? colors.tabBarButtonLabelPrimary : colors.tabBarButtonIconStrokeSecondary;
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      aria-label={tab.hasNews ? `${tab.title}, ${unread}` : tab.title}
      onPress={onPress}
      style={({ pressed }) => [styles.tab, inLine && styles.inLine, pressed && styles.pressed]}
    >
      {isSelected ? <View style={[styles.line, inLine && styles.longLine]} /> : null}
      <View>
        <Icon of={tab.icon} color={color} />
        {tab.hasNews ? <View style={styles.news} /> : null}
      </View>
      <AppText
        variant="tab"
        color={color}
        centered
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.25}
        style={[labelFont, isSelected && styles.selected]}
      >
        {tab.title}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: 4 },
  inLine: { flexDirection: 'row', minHeight: 56, gap: 10 },
  pressed: { opacity: 0.5 },
  selected: { fontFamily: fonts.type.bolder },
  line: {
    position: 'absolute',
    top: -1,
    width: 32,
    borderTopWidth: 3,
    borderTopColor: colors.tabBarButtonLabelPrimary,
  },
  longLine: { width: '70%' },
  news: {
    position: 'absolute',
    top: -3,
    right: -4,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.tabBarBackgroundColorPrimary,
    backgroundColor: colors.systemNegativeDark,
  },
});
