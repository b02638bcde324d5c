/*
 * Shows the entries as radio buttons in a dialog at the bottom and reports the position of the
 * pressed one. It keeps no state: the parent passes the chosen index and has to unmount the list
 * after a choice or a dismissal. When it opens, focus and scrolling both go to the chosen entry.
 */
import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { ToTop } from '@/navigation/useKeptScroll';
import { colors } from '@/themes/colors';
import { useFocusWhen } from '../buttons/useFocusWhen';
import { Dialog } from '../feedback/Dialog';
import { AppText } from '../text/AppText';
import { ChoiceMark } from './ChoiceMark';

interface DropDownListProps {
  id: string;
  title: string;
  entries: readonly { label: string }[];
  /** The index of the chosen entry; -1 if there is none. */
  chosen: number;
  /**
   * Choosing doesn't call `onDismiss` as well, so the parent closes the list in both.
   */
  onChoose: (position: number) => void;
  onDismiss: () => void;
}

/** The list that a `DropDownButton` opens. It starts at the current choice. */
export function DropDownList({ id, title, entries, chosen, onChoose, onDismiss }: DropDownListProps) {
  // If `chosen` is -1, `Math.max` gives 0: the focus starts at the first entry, though none is
  // checked. If it is 3, the fourth entry gets both.
  return (
    <Dialog title={title} place="bottom" closable onDismiss={onDismiss}>
      <View id={id} role="radiogroup" aria-label={title}>
        {entries.map(({ label }, position) => (
          <Entry
            // biome-ignore lint/suspicious/noArrayIndexKey: two entries may have the same words
            key={position}
            label={label}
            isChosen={position === chosen}
            isFirst={position === Math.max(chosen, 0)}
            onPress={() => onChoose(position)}
          />
        ))}
      </View>
    </Dialog>
  );
}

interface EntryProps {
  label: string;
  isChosen: boolean;
  /** Where the keyboard focus starts. */
  isFirst: boolean;
  onPress: () => void;
}

/**
 * A component of its own, because hooks can't be called inside the `map` above.
 */
function Entry({ label, isChosen, isFirst, onPress }: EntryProps) {
  // Read below `Dialog`, so a provider inside the dialog would be found from here, but not from
  // `DropDownList`.
  const scrollTo = useContext(ToTop);
  return (
    <Pressable
      ref={useFocusWhen(isFirst)}
      // On phones, nothing else scrolls to it.
      onLayout={({ nativeEvent }) => isChosen && scrollTo(nativeEvent.layout.y)}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.entry}
      {...keyStop(isFirst, { choosesByPress: true })}
    >
      <ChoiceMark shape="round" isChosen={isChosen} />
      <AppText style={styles.label}>{label}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.listSeparatorPrimary,
  },
  label: { flex: 1 },
});
