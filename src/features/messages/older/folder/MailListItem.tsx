/*
 * Draws one thread of a folder as a row that can be opened, swiped or deleted. A long swipe and
 * the trash button both lead to the same question, and `onDelete` runs only from its confirming
 * button. The swipe moves the row aside and uncovers the word for deleting, which lies behind it
 * at both ends.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { PressableLink } from '@/components/buttons/PressableLink';
import { showAlert } from '@/components/feedback/showAlert';
import { AppText } from '@/components/text/AppText';
import { useRoomFor } from '@/components/text/useRoomFor';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { MessageThread } from '@/services/member/mail';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { getDayAndTime } from '../../letters/times';
import { useTopicName } from '../../letters/useTopicName';
import { randomAlphabet, randomHex } from './rowIcon';
import { useSwipe } from './useSwipe';

interface MailListItemProps {
  thread: MessageThread;
  onOpen: () => void;
  /**
   * Called after the member has confirmed, so the caller need not ask again.
   */
  onDelete: () => void;
}

/** A thread in its folder. Swiping it far enough to either side asks whether to delete it. */
export function MailListItem({ thread: { message }, onOpen, onDelete }: MailListItemProps) {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  const { messageid, category, subject, from, read, createtimestamp } = message;
  // biome-ignore lint/correctness/useExhaustiveDependencies: creates one icon for each thread
  const icon = useMemo(() => ({ letter: randomAlphabet(), color: randomHex() }), [messageid]);
  const topicName = useTopicName();
  const room = useRoomFor(130);
  // A message without a `read` value is not marked as unread; it has to be exactly `false`.
  const isNew = read === false;
  // An empty subject falls through to the name of the category, and an empty name to the text for
  // a missing subject. The label of the trash button uses the same title.
  const title = subject || topicName(category) || texts.noSubject;
  const sender = from === 'Member' ? texts.you : from;

  // Declared before `useSwipe`, which takes it as the action for a far swipe. The dialog is not
  // dismissable, so the member has to answer with one of the two buttons.
  const ask = () =>
    showAlert({
      title: texts.deleteMsg,
      message: texts.deleteMsgDesc,
      dismissable: false,
      buttons: [
        { title: texts.no, cancels: true },
        { title: texts.deleteIt, onPress: onDelete },
      ],
    });
  // The row springs back on release in either case. Released at 100 points it also asks, since
  // that is more than 80; at 60 it does not. Halfway, at 40 points, the words behind have a scale
  // of 0.4.
  const { panHandlers, moving, growing } = useSwipe(ask);
  // The layer with the words comes first, so that the row is drawn on top of it.
  return (
    <View style={styles.strip}>
      <View style={styles.behind} aria-hidden>
        {[0, 1].map(side => (
          <Animated.View key={side} style={growing}>
            <AppText variant="bodyBold" color={colors.systemNegativeDark}>
              {texts.delete}
            </AppText>
          </Animated.View>
        ))}
      </View>
      <Animated.View {...panHandlers} style={[styles.row, moving]}>
        <PressableLink onPress={onOpen} style={styles.thread}>
          <View aria-hidden style={[styles.icon, { borderColor: icon.color }]}>
            <AppText variant="smallBold">{icon.letter}</AppText>
          </View>
          <View style={styles.content}>
            <View style={[styles.texts, room]}>
              <AppText variant={isNew ? 'bodyBold' : 'body'}>{title}</AppText>
              <AppText variant="note">{sender}</AppText>
              <AppText variant="note">{getDayAndTime(createtimestamp, language)}</AppText>
            </View>
            {isNew ? (
              <AppText variant="smallBold" color={colors.hyperlinkPrimary}>
                {texts.unread}
              </AppText>
            ) : null}
          </View>
        </PressableLink>
        <IconButton icon={Trash} label={fill(texts.deleteThread, { topic: title })} onPress={ask} />
      </Animated.View>
    </View>
  );
}

/**
 * The strip clips the row while it moves sideways. The row needs its own background, or the layer
 * behind would show through.
 */
const styles = StyleSheet.create({
  strip: { overflow: 'hidden', borderBottomWidth: 1, borderBottomColor: colors.listSeparatorPrimary },
  behind: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: isTablet ? 120 : 80,
    backgroundColor: colors.backgroundPrimary,
  },
  thread: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 5,
    backgroundColor: colors.cardBackgroundPrimary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  texts: { gap: 2 },
});
