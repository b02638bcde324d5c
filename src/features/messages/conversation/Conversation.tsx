import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ConversationEntry } from '@/services/member/messages';
import { fill } from '@/texts/fill';
import { Letter } from '../letters/Letter';
import { useHeadline } from '../letters/useHeadline';
import { answersEnded, takesReply } from './rules';
import type { useConversation } from './useConversation';
import { useMessageActions } from './useMessageActions';

/** Whoever is near the end sees what joins it. A share of the window's height. */
const NEAR_END = { autoscrollToBottomThreshold: 0.2 };

const Gap = () => <View style={styles.gap} />;

/** What a conversation is about, and its letters. A long one opens at the newest. */
export function Conversation({ state, retry, entry, letters, isDraft }: ReturnType<typeof useConversation>) {
  const texts = useTexts('messageCenter');
  const headlineOf = useHeadline();
  const { claimnumber, planName } = entry?.message ?? {};
  const about = [claimnumber && fill(texts.claim, { number: claimnumber }), planName].filter(Boolean);
  const head = entry ? (
    <View style={styles.head}>
      <AppText variant="title">{headlineOf(entry.message)}</AppText>
      {about.length ? <AppText variant="note">{about.join(' · ')}</AppText> : null}
    </View>
  ) : null;
  if (state !== 'shown')
    return (
      <View style={styles.page}>
        {head}
        <PageState state={state} onRetry={retry} />
      </View>
    );
  const hasEnded = entry && (isDraft ? answersEnded(entry.message) : !takesReply(entry));
  return (
    <FlashList
      data={letters}
      initialScrollIndex={letters.length - 1}
      maintainVisibleContentPosition={NEAR_END}
      contentContainerStyle={styles.page}
      ItemSeparatorComponent={Gap}
      renderItem={({ item }) => <Letter letter={item} />}
      ListHeaderComponent={head}
      ListFooterComponent={
        hasEnded ? (
          <AppText variant="note" style={styles.end}>
            {texts.conversationEnded}
          </AppText>
        ) : null
      }
    />
  );
}

/** Answering, or writing on. */
export function MainAction({ entry }: { entry: ConversationEntry }) {
  const [first] = useMessageActions(entry);
  return first && (entry.message.draftid || takesReply(entry)) ? <AppButton {...first} /> : null;
}

const styles = StyleSheet.create({
  page: { paddingVertical: 20 },
  head: { gap: 8, paddingBottom: 15 },
  gap: { height: 15 },
  end: { paddingTop: 15 },
});
