/*
 * Draws two tabs side by side in one frame and reports the key of the pressed one through
 * `onSelect`. It keeps no state: the caller passes the choice back as `selected`, and the
 * highlight moves only then. `keyStop` gets true for the selected tab, or for the first one while
 * nothing is selected.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { AppText } from '../text/AppText';
import type { TabItem } from './Tabs';

interface ToggleButtonProps<Key extends string> {
  items: readonly [TabItem<Key>, TabItem<Key>];
  /** Undefined: neither is selected. */
  selected?: Key;
  onSelect: (key: Key) => void;
}

/** Two views of the same thing, as tabs in one frame. */
export function ToggleButton<Key extends string>({ items, selected, onSelect }: ToggleButtonProps<Key>) {
  return (
    <View style={styles.frame} role="tablist">
      {items.map(({ key, title }, position) => {
        // Undefined matches neither key, so both tabs then have the plain look.
        const isSelected = key === selected;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(key)}
            style={[styles.part, isSelected && styles.selected]}
            {...keyStop(isSelected || (!selected && position === 0))}
          >
            <AppText
              variant={isSelected ? 'smallBold' : 'small'}
              color={isSelected ? colors.labelTertiary : colors.labelPrimary}
              centered
            >
              {title}
            </AppText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The selected part swaps 2 of its 8 points of padding for a border, 6 + 2 = 8, so its title
 * doesn't shift when the selection changes.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.togglePositiveBorderTertiary,
    backgroundColor: colors.togglePositiveBackgroudPrimary,
  },
  part: { flex: 1, minHeight: touchSize, justifyContent: 'center', padding: 8 },
  selected: {
    padding: 6,
    borderWidth: 2,
    borderColor: colors.togglePositiveBackgroundTertiary,
    backgroundColor: colors.togglePositiveBackgroundTertiary,
  },
});
