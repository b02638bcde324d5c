import { FlashList } from '@shopify/flash-list';
import Download from 'lucide-react-native/icons/download';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import type { Press } from '@/components/buttons/usePress';
import { RecycledCell } from '@/components/lists/RecycledCell';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { type ChatMessage, isOfMember } from '../conversation/messages';
import { chatBot } from '../state';
import { Entry } from './Entry';
import { useFollowing } from './useFollowing';

const FROM_THE_END = { startRenderingFromBottom: true };

const keyOf = ({ key }: ChatMessage) => String(key);
const drawEntry = ({ item }: { item: ChatMessage }) => <Entry key={item.key} message={item} />;

interface ConversationProps {
  /** Loads earlier messages, if these are missing. */
  earlier?: Press;
  /** Opens the conversation as a document. */
  onDownload?: Press;
}

/** All messages, with the newest at the end, next to the text field. */
export function Conversation({ earlier, onDownload }: ConversationProps) {
  const { loadEarlier, downloadConversation } = useTexts('chatBot');
  const messages = useSelector((root: object) => chatBot.read(root).chatConversation);
  const following = useFollowing(messages);
  return (
    <FlashList
      {...following}
      CellRendererComponent={RecycledCell}
      data={[...messages].reverse()}
      keyExtractor={keyOf}
      renderItem={drawEntry}
      maintainVisibleContentPosition={FROM_THE_END}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        earlier ? (
          <AppButton kind="link" title={loadEarlier} onPress={earlier} style={styles.earlier} />
        ) : null
      }
      ListFooterComponent={
        onDownload && messages.some(isOfMember) ? (
          <AppButton
            kind="outlined"
            icon={Download}
            title={downloadConversation}
            onPress={onDownload}
            style={styles.download}
          />
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20 },
  earlier: { marginBottom: 15 },
  download: { borderColor: colors.transparent, backgroundColor: colors.core1Light, marginBottom: 5 },
});
