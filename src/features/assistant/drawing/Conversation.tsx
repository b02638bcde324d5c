import { FlashList, type FlashListRef } from '@shopify/flash-list';
import Download from 'lucide-react-native/icons/download';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import type { Press } from '@/components/buttons/usePress';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { type ChatMessage, isOfMember } from '../conversation/messages';
import { chatBot } from '../state';
import { Entry } from './Entry';

/** Whoever reads at the end sees what joins it. */
const FOLLOWS_END = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.3 };

const keyOf = ({ key }: ChatMessage) => String(key);
const drawEntry = ({ item }: { item: ChatMessage }) => <Entry key={item.key} message={item} />;

interface ConversationProps {
  /** Loads what was said before, where that is missing. */
  earlier?: Press;
  /** Opens the conversation as a document. */
  onDownload: Press;
}

/** All that was said, the newest at the end, beside the field. */
export function Conversation({ earlier, onDownload }: ConversationProps) {
  const { loadEarlier, downloadConversation } = useTexts('chatBot');
  const messages = useSelector((root: object) => chatBot.read(root).chatConversation);
  const list = useRef<FlashListRef<ChatMessage>>(null);
  const lastOwn = messages.find(isOfMember)?.key;
  useEffect(() => {
    // Whoever says something wants to see it, wherever they were reading.
    if (lastOwn !== undefined) list.current?.scrollToEnd({ animated: false });
  }, [lastOwn]);
  return (
    <FlashList
      ref={list}
      data={messages.toReversed()}
      keyExtractor={keyOf}
      renderItem={drawEntry}
      maintainVisibleContentPosition={FOLLOWS_END}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        earlier ? (
          <AppButton kind="link" title={loadEarlier} onPress={earlier} style={styles.earlier} />
        ) : null
      }
      ListFooterComponent={
        lastOwn === undefined ? null : (
          <AppButton
            kind="outlined"
            icon={Download}
            title={downloadConversation}
            onPress={onDownload}
            style={styles.download}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20 },
  earlier: { marginBottom: 15 },
  download: { borderColor: colors.transparent, backgroundColor: colors.core1Light, marginBottom: 5 },
});
