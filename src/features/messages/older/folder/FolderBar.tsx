/*
 * Shows the current folder in a drop-down next to a button for the filter. It holds no state: a
 * choice goes to the caller, and the selection changes once the caller passes a new `folder`.
 */
import { StyleSheet, View } from 'react-native';
import { DropDownButton } from '@/components/form/DropDownButton';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import type { Folder } from './useThreads';

interface FolderBarProps {
  folder: Folder;
  /**
   * The result is ignored, so an async function such as `choose` from `useThreads` fits here too.
   */
  onChoose: (folder: Folder) => unknown;
  onFilter: () => void;
}

/** Stays above the threads while they scroll. */
export function FolderBar({ folder, onChoose, onFilter }: FolderBarProps) {
  const texts = useTexts('messageCenter');
  // Without `as const` the values would widen to `string` and no longer fit the `Folder` that
  // `onChoose` takes.
  const folders = [
    { value: 'Inbox', label: texts.inbox },
    { value: 'Sent', label: texts.sent },
  ] as const;
  return (
    <View style={styles.bar}>
      <DropDownButton
        title={texts.mail}
        face="box"
        entries={folders}
        selected={folder}
        onSelect={({ value }) => onChoose(value)}
      />
      <FilterButton title={texts.filterSort} onPress={onFilter} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
});
