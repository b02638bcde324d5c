import { FlashList } from '@shopify/flash-list';
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Bubbles } from '@/components/buttons/Bubbles';
import { hasChoices, noChoices } from '@/components/lists/filter/choices';
import { RecycledCell } from '@/components/lists/RecycledCell';
import { RecycledItem } from '@/components/lists/RecycledItem';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useKeptOffset } from '@/navigation/useKeptOffset';
import { useKeptState } from '@/navigation/useModule';
import type { ConversationEntry } from '@/services/member/messages';
import { MessageMenu } from '../conversation/MessageMenu';
import { keyOf } from '../conversations';
import { narrowed } from '../filter/narrowed';
import { useReport } from '../useReport';
import { ChosenConversation } from './ChosenConversation';
import { CountRow } from './CountRow';
import { FolderTools } from './FolderTools';
import { PreviewCard } from './PreviewCard';
import { useChosen } from './useChosen';
import { useFolder } from './useFolder';

interface FoldersProps extends PropsWithChildren {
  /** Content that scrolls with the list. */
  above: ReactNode;
}

/**
 * The inbox, sent messages, drafts and archive, which can be searched and filtered. `children` are shown at the end of
 * the list's column.
 */
export function Folders({ above, children }: FoldersProps) {
  const texts = useTexts('messageCenter');
  const report = useReport();
  const folder = useFolder();
  const place = useKeptOffset<ConversationEntry>();
  const [choices, choose] = useKeptState('filter', noChoices);
  const [isFiltering, setFiltering] = useState(false);
  const [inMenu, openMenu] = useState<ConversationEntry>();
  const shown = narrowed(folder.list, choices);
  const isFiltered = hasChoices(choices);
  const { beside, isBeside, isPreview, open } = useChosen(shown, isFiltering || inMenu !== undefined);

  const showAll = () => {
    choose(noChoices);
    if (folder.searched) void folder.search('');
  };
  /** If the folder has a total but no messages arrived, it isn't empty. */
  const isTold = folder.list.length > 0 || !folder.total;
  const nothing = (
    <PageState
      state={listState(folder.state, isTold ? shown : undefined)}
      title={isFiltered || folder.searched ? texts.noMessagesFound : texts.noMessages}
      action={isFiltered || folder.searched ? { title: texts.showAll, onPress: showAll } : undefined}
      onRetry={folder.reload}
    />
  );
  const footer =
    folder.state === 'loading' ? (
      <Bubbles style={styles.footer} />
    ) : folder.state === 'failed' ? (
      <PageState state="failed" onRetry={folder.more} />
    ) : isFiltered && folder.hasMore ? (
      <AppButton
        kind="link"
        title={texts.loadOlder}
        onPress={() => folder.lookOn(list => narrowed(list, choices).length > shown.length)}
      />
    ) : null;

  const showMenu = (entry: ConversationEntry) => {
    report('KEBOB_MENU');
    openMenu(entry);
  };

  const count = <CountRow {...folder} list={shown} isFiltered={isFiltered} />;
  // The same element in both orientations of a tablet, so that text and selections are kept.
  const list = (
    <View style={isBeside ? styles.beside : styles.folders}>
      <FlashList
        {...place}
        CellRendererComponent={RecycledCell}
        data={shown}
        extraData={beside}
        keyExtractor={({ message }) => keyOf(message)}
        renderItem={({ item }) => (
          <RecycledItem>
            <PreviewCard
              message={item.message}
              folder={folder.folder}
              isChosen={isBeside ? item === beside : undefined}
              onOpen={() => open(item)}
              onMenu={() => showMenu(item)}
            />
          </RecycledItem>
        )}
        ListHeaderComponent={
          <>
            {above}
            <FolderTools {...{ folder, choices, isFiltering, setFiltering }} onChoose={choose} />
            {above ? count : null}
          </>
        }
        ListEmptyComponent={nothing}
        ListFooterComponent={shown.length || (isFiltered && folder.hasMore) ? footer : null}
        onEndReached={() => {
          if (!isFiltered) folder.endReached();
        }}
        onEndReachedThreshold={1}
        keyboardShouldPersistTaps="handled"
      />
      {above ? null : count}
      {children}
      {inMenu ? <MessageMenu entry={inMenu} onClose={() => openMenu(undefined)} /> : null}
    </View>
  );
  return (
    <View style={isBeside ? styles.sides : styles.folders}>
      {list}
      {beside ? (
        <ChosenConversation key={keyOf(beside.message)} entry={beside} isPreview={isPreview} />
      ) : null}
      {isBeside && !beside ? <View style={styles.nothing} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  folders: { flex: 1 },
  sides: { flex: 1, flexDirection: 'row', gap: 20 },
  beside: { flex: 2 },
  nothing: { flex: 3 },
  footer: { padding: 15 },
});
