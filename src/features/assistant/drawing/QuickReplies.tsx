import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import type { QuickReply } from '@/services/chat/reply';
import { useChat } from '../conversation/useChat';

export function QuickReplies({ values }: { values: readonly QuickReply[] }) {
  const chat = useChat();
  return (
    <View style={styles.replies}>
      {values.map(reply => (
        <AppButton
          key={`${reply.value} ${reply.title}`}
          kind="outlined"
          title={reply.title || reply.value}
          onPress={() => void chat.onQuickReply(reply)}
          style={styles.reply}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  replies: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  reply: { flexGrow: 1, paddingHorizontal: 12 },
});
