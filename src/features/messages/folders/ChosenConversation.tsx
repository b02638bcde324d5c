import { StyleSheet, View } from 'react-native';
import type { ConversationEntry } from '@/services/member/messages';
import { colors } from '@/themes/colors';
import { textColumn } from '@/themes/metrics';
import { Conversation, MainAction } from '../conversation/Conversation';
import { useConversation } from '../conversation/useConversation';

interface ChosenConversationProps {
  entry: ConversationEntry;
  /** Shown only because it is the first in the folder. */
  isPreview: boolean;
}

/** The selected conversation next to its folder. */
export function ChosenConversation(props: ChosenConversationProps) {
  const conversation = useConversation(props);
  const { entry, state } = conversation;
  return (
    <View style={styles.side}>
      <View style={styles.letters}>
        <Conversation {...conversation} />
      </View>
      {entry && state === 'shown' ? (
        <View style={styles.action}>
          <MainAction entry={entry} />
        </View>
      ) : null}
    </View>
  );
}

const column = {
  width: '100%',
  maxWidth: textColumn + 50,
  alignSelf: 'center',
  paddingHorizontal: 25,
} as const;

const styles = StyleSheet.create({
  side: { flex: 3, borderLeftWidth: 1, borderLeftColor: colors.borderPrimary },
  letters: { ...column, flex: 1 },
  action: { ...column, paddingVertical: 15 },
});
