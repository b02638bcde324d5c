import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Bubbles } from '@/components/feedback/Bubbles';
import { noChoices } from '@/components/lists/filter/choices';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useKeptOffset } from '@/navigation/useKeptOffset';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { ConversationEntry } from '@/services/member/messages';
import { keyOf } from '../../conversations';
import type { layouts } from '../../screens';
import { MessageMenu } from '../conversation/MessageMenu';
import { CountRow } from './CountRow';
import { FolderTools } from './FolderTools';
import { isNarrowed, narrowed } from './narrowed';
import { PreviewCard } from './PreviewCard';
import { useFolder } from './useFolder';

/** Inbox, sent, drafts and archive: to search, to filter and to put in order. */
export function Folders() {
  const texts = useTexts('messageCenter');
  const { navigate } = useModule<typeof layouts.redesign>();
  const folder = useFolder();
  const place = useKeptOffset<ConversationEntry>();
  const [choices, choose] = useKeptState('filter', noChoices);
  const [inMenu, openMenu] = useState<ConversationEntry>();
  const shown = narrowed(folder.list, choices);
  const isFiltered = isNarrowed(choices);

  const showAll = () => {
    choose(noChoices);
    if (folder.searched) void folder.search('');
  };
  const nothing = (
    <PageState
      state={folder.state === 'shown' ? 'empty' : folder.state}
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
      <AppButton kind="link" title={texts.loadOlder} onPress={folder.more} />
    ) : null;

  return (
    <View style={styles.folders}>
      <FolderTools folder={folder} choices={choices} onChoose={choose} />
      <FlashList
        {...place}
        data={shown}
        keyExtractor={({ message }) => keyOf(message)}
        renderItem={({ item }) => (
          <PreviewCard
            message={item.message}
            folder={folder.folder}
            onOpen={() => navigate('messageDetails', { entry: item })}
            onMenu={() => openMenu(item)}
          />
        )}
        ListEmptyComponent={nothing}
        ListFooterComponent={shown.length || (isFiltered && folder.hasMore) ? footer : null}
        onEndReached={() => {
          if (folder.hasMore && folder.state === 'shown' && !isFiltered) void folder.more();
        }}
        onEndReachedThreshold={1}
        keyboardShouldPersistTaps="handled"
      />
      <CountRow {...folder} />
      {inMenu ? <MessageMenu entry={inMenu} onClose={() => openMenu(undefined)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ folders: { flex: 1 }, footer: { padding: 15 } });
