import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ConversationRecord } from '@/services/member/messages';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { DRAFTS, isUnread } from '../conversations';
import { getDayAndTime, getDraftDayAndTime, sayDayAndTime } from '../letters/times';
import { useHeadline } from '../letters/useHeadline';

interface PreviewCardProps {
  message: ConversationRecord;
  /** The folder's index. */
  folder: number;
  /** Whether this conversation is the one shown next to the folder, if there is one. */
  isChosen?: boolean;
  onOpen: () => void;
  onMenu: () => void;
}

/** A conversation in its folder's list. */
export function PreviewCard({ message, folder, isChosen, onOpen, onMenu }: PreviewCardProps) {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  const headlineOf = useHeadline();
  const isDraft = folder === DRAFTS;
  const isNew = isUnread(message);
  const subject = headlineOf(message);
  const sender = isDraft ? texts.draft : message.from === 'Member' ? texts.you : message.from;
  const time = (isDraft ? getDraftDayAndTime : getDayAndTime)(message.createtimestamp, language);
  const said = sayDayAndTime(message.createtimestamp, isDraft, language);
  return (
    <View style={[styles.card, isChosen !== undefined && styles.beside, isChosen && styles.chosen]}>
      <Pressable
        role="link"
        aria-current={isChosen}
        aria-label={[isNew && texts.unread, sender, subject, said].filter(Boolean).join(', ')}
        onPress={onOpen}
        style={({ pressed }) => [styles.message, pressed && styles.pressed]}
      >
        {sender ? <AppText variant="note">{sender}</AppText> : null}
        <AppText role="heading" aria-level={2} variant={isNew ? 'bodyBold' : 'body'} numberOfLines={2}>
          {subject}
        </AppText>
        <AppText variant="note">{time}</AppText>
      </Pressable>
      <View style={styles.side}>
        {isNew ? (
          <View style={styles.mark} aria-hidden>
            <View style={styles.dot} />
            <AppText variant="smallBold" color={colors.hyperlinkPrimary}>
              {texts.unread}
            </AppText>
          </View>
        ) : null}
        <Pressable
          role="button"
          aria-label={`${texts.options}: ${subject}`}
          onPress={onMenu}
          style={({ pressed }) => [styles.options, pressed && styles.pressed]}
        >
          <AppText variant="smallBold" color={colors.hyperlinkPrimary} style={styles.underlined}>
            {texts.options}
          </AppText>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10, borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
  beside: { paddingHorizontal: 10 },
  chosen: { backgroundColor: colors.core1Light },
  message: { flex: 1, paddingVertical: 10, gap: 2 },
  side: { alignItems: 'flex-end', paddingTop: 10 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.hyperlinkPrimary },
  options: {
    flexGrow: 1,
    minWidth: touchSize,
    minHeight: touchSize,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingBottom: 10,
  },
  underlined: { textDecorationLine: 'underline' },
  pressed: { opacity: 0.5 },
});
