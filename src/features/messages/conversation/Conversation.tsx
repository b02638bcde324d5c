import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ConversationEntry, ThreadMessage } from '@/services/member/messages';
import { fill } from '@/texts/fill';
import { keyOf } from '../conversations';
import { personIn } from '../drafts/outgoing';
import { Letter } from '../letters/Letter';
import { useHeadline } from '../letters/useHeadline';
import { answersEnded, takesReply } from './rules';
import type { useConversation } from './useConversation';
import { useMessageActions } from './useMessageActions';
import { useNewestLetter } from './useNewestLetter';

interface LettersProps {
  /** Tells the conversation from others. */
  name: string;
  letters: readonly ThreadMessage[];
  head: ReactNode;
  end: ReactNode;
}

/** All of them, the oldest first, also for whoever goes through them by keyboard or ear. */
function Letters({ name, letters, head, end }: LettersProps) {
  const { scrolling, all, newest } = useNewestLetter(name, letters.length);
  return (
    <ScrollView {...scrolling} keyboardShouldPersistTaps="handled">
      <View ref={all} style={styles.page}>
        {head}
        {letters.map((letter, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: letters are only ever added at the end
          <View key={place} ref={place === letters.length - 1 ? newest : undefined} style={styles.letter}>
            <Letter letter={letter} />
          </View>
        ))}
        {end}
      </View>
    </ScrollView>
  );
}

/** What a conversation is about, its letters, and what stands after them. A long one opens at the newest. */
export function Conversation(props: ReturnType<typeof useConversation> & PropsWithChildren) {
  const { state, retry, entry, letters, isDraft, children } = props;
  const texts = useTexts('messageCenter');
  const headlineOf = useHeadline();
  const { claimnumber, planName, ...message } = entry?.message ?? {};
  const claim = claimnumber && fill(texts.claim, { number: claimnumber });
  const about = [claim, planName, personIn(message)].filter(Boolean);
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
    <Letters
      name={entry ? keyOf(entry.message) : ''}
      letters={letters}
      head={head}
      end={
        <>
          {hasEnded ? <AppText variant="note">{texts.conversationEnded}</AppText> : null}
          {children}
        </>
      }
    />
  );
}

interface MainActionProps {
  entry: ConversationEntry;
  /** It was a draft, and is thrown away. */
  onGone?: () => void;
}

/** Answering, or writing on; a draft that nobody can send any more can only go. */
export function MainAction({ entry, onGone }: MainActionProps) {
  const [first] = useMessageActions(entry, onGone);
  return first && (entry.message.draftid || takesReply(entry)) ? <AppButton {...first} /> : null;
}

const styles = StyleSheet.create({
  page: { paddingVertical: 20 },
  head: { gap: 8, paddingBottom: 15 },
  letter: { paddingBottom: 15 },
});
