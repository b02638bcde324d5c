import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { saidByLabel } from '@/native/speech/saidByLabel';
import { colors } from '@/themes/colors';
import { type ChatMessage, isOfMember, waitId } from '../conversation/messages';
import { AssistantBubble } from './AssistantBubble';
import { Bubble } from './Bubble';

/** One message in the conversation. It only renders again when the message changes. */
export const Entry = memo(function Entry({ message }: { message: ChatMessage }) {
  const { you, chatBubble } = useTexts('chatBot');
  const language = useLanguage();
  const time = formatDate(new Date(message.createdAt), 'h:mm aa', { language }) ?? '';
  const isOwn = isOfMember(message);
  const writer = `${isOwn ? you : chatBubble}, ${time}`;
  return (
    <View role="group" aria-label={writer} style={styles.entry}>
      {isOwn ? (
        <Bubble side="right">
          <AppText color={colors.labelTertiary}>{message.text}</AppText>
        </Bubble>
      ) : (
        <AssistantBubble message={message} />
      )}
      {message._id === waitId ? null : (
        // iPhones don't read the label of a group, so the name is a text of its own.
        <AppText
          variant="smallBold"
          color={colors.iconMap}
          aria-label={writer}
          {...saidByLabel}
          style={isOwn && styles.atEnd}
        >
          {time}
        </AppText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  entry: { gap: 8, paddingBottom: 15 },
  atEnd: { alignSelf: 'flex-end' },
});
