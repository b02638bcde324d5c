import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { useTexts } from '@/member/texts';
import type { QuickReply } from '@/services/chat/reply';
import { colors } from '@/themes/colors';
import { useChat } from '../conversation/useChat';

/** True for two replies that are thumbs up and thumbs down. */
export const isFeedback = (values: readonly QuickReply[] = []) =>
  values.length === 2 && values[0]?.isFeedBack === true;

/** Asks whether the assistant has helped. Only one answer counts. */
export function Feedback({ values: [good, bad] }: { values: readonly QuickReply[] }) {
  const { positive, nagative } = useTexts('chatBot');
  const chat = useChat();
  const isAnswered = useRef(false);
  const [chosen, choose] = useState<QuickReply>();
  const answer = (reply?: QuickReply) => () => {
    if (isAnswered.current || !reply) return;
    isAnswered.current = true;
    choose(reply);
    void chat.onQuickReply({ value: reply.value });
  };
  const colorOf = (reply?: QuickReply) => (reply && reply === chosen ? colors.hyperlinkPrimary : undefined);
  return (
    <View style={styles.thumbs}>
      <IconButton icon={ThumbsUp} label={positive} color={colorOf(good)} onPress={answer(good)} />
      <IconButton icon={ThumbsDown} label={nagative} color={colorOf(bad)} onPress={answer(bad)} />
    </View>
  );
}

const styles = StyleSheet.create({ thumbs: { flexDirection: 'row', gap: 10 } });
