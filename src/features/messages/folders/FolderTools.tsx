import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Chip } from '@/components/lists/filter/Chip';
import { type FilterChoices, hasChoices, noChoices } from '@/components/lists/filter/choices';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { useTexts } from '@/member/texts';
import { FOLDER_NAMES } from '../conversations';
import { Narrowing } from '../filter/Narrowing';
import { useFilterSections } from '../filter/useFilterSections';
import { useReport } from '../useReport';
import type { useFolder } from './useFolder';

const NOTHING: ReturnType<typeof useFolder>['list'] = [];

interface FolderToolsProps {
  folder: ReturnType<typeof useFolder>;
  choices: FilterChoices;
  onChoose: (choices: FilterChoices) => void;
  /** The dialog for choosing filters is open. */
  isFiltering: boolean;
  setFiltering: (isFiltering: boolean) => void;
}

/** The tools above a folder: the search field, the choice of folder, and the filters. */
export function FolderTools(props: FolderToolsProps) {
  const { folder, choices, onChoose, isFiltering, setFiltering } = props;
  const texts = useTexts('messageCenter');
  const report = useReport();
  // Stored here, so that typing only renders the field again, and not the list below.
  const [{ typed, searched }, setTyped] = useState({ typed: folder.searched, searched: folder.searched });
  const type = (text: string) => setTyped({ typed: text, searched: folder.searched });
  if (searched !== folder.searched) type(folder.searched);
  // Going through a thousand messages takes time, so this is only done for filters.
  const sections = useFilterSections(
    isFiltering || hasChoices(choices) ? folder.list : NOTHING,
    folder.hasMore,
  );

  const open = (index: number) => {
    const page = (FOLDER_NAMES[index] ?? '').toUpperCase();
    report(`${page}_FOLDER`, page);
    type('');
    onChoose(noChoices);
    return folder.open(index);
  };
  return (
    <View style={styles.tools}>
      <View style={styles.search}>
        <View style={styles.field}>
          <SearchBarComponent
            value={typed}
            onChangeText={type}
            onSearch={folder.search}
            placeholder={texts.searchMessages}
          />
        </View>
        <FilterButton title={texts.filter} onPress={() => setFiltering(true)} />
      </View>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={texts.folders}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.folders}
      >
        {FOLDER_NAMES.map((key, index) => (
          <Chip
            key={key}
            role="radio"
            title={texts[key]}
            isChosen={index === folder.folder}
            onPress={() => open(index)}
          />
        ))}
      </ScrollView>
      <Narrowing
        sections={sections}
        choices={choices}
        onChoose={onChoose}
        isOpen={isFiltering}
        onClose={() => setFiltering(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tools: { paddingTop: 15, gap: 6, paddingBottom: 6 },
  search: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1 },
  folders: { gap: 10 },
});
