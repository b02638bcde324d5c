import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import type { QuickReply } from '@/services/chat/reply';
import type { ChatMessage } from '../conversation/messages';
import { useChat } from '../conversation/useChat';
import { getNewestKey } from '../selectors';
import { chatBot } from '../state';
import { Feedback, isFeedback } from './Feedback';

interface RepliesProps {
  message: ChatMessage;
  values: readonly QuickReply[];
  /** The replies remain valid after further messages. */
  keepIt: boolean;
}

/** Replies that the assistant suggests. */
export function Replies({ message, values, keepIt }: RepliesProps) {
  const chat = useChat();
  const hasNext = useSelector((root: object) => getNewestKey(root) !== message.key);
  const isOlder = useSelector((root: object) => chatBot.read(root).isOlder);
  if (isFeedback(values)) return <Feedback values={values} />;
  return (
    <View style={isOlder ? styles.column : styles.replies}>
      {values.map(reply => (
        <AppButton
          key={`${reply.value} ${reply.title}`}
          kind="outlined"
          title={reply.title || reply.value}
          disabled={hasNext && !keepIt}
          onPress={() => void chat.onQuickReply(reply)}
          style={styles.reply}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  replies: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  column: { gap: 10 },
  reply: { flexGrow: 1, maxWidth: '100%', paddingHorizontal: 12 },
});
