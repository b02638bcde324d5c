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
import { hasEnded, takesReply } from './rules';
import type { useConversation } from './useConversation';
import { useMessageActions } from './useMessageActions';
import { useNewestLetter } from './useNewestLetter';

interface LettersProps {
  /** Identifies the conversation. */
  name: string;
  letters: readonly ThreadMessage[];
  head: ReactNode;
  end: ReactNode;
}

/** All letters, oldest first. Screen readers and keyboards follow the same order. */
function Letters({ name, letters, head, end }: LettersProps) {
  const { scrolling, all, newest } = useNewestLetter(name, letters.length);
  return (
    <ScrollView {...scrolling} keyboardShouldPersistTaps="handled">
      <View ref={all} style={styles.page}>
        {head}
        {letters.map((letter, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: new letters are only added at the end
          <View key={place} ref={place === letters.length - 1 ? newest : undefined} style={styles.letter}>
            <Letter letter={letter} />
          </View>
        ))}
        {end}
      </View>
    </ScrollView>
  );
}

/**
 * The subject of a conversation, its letters, and the content below. A long conversation opens at its newest letter.
 */
export function Conversation(props: ReturnType<typeof useConversation> & PropsWithChildren) {
  const { state, retry, entry, letters, children } = props;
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
  return (
    <Letters
      name={entry ? keyOf(entry.message) : ''}
      letters={letters}
      head={head}
      end={
        <>
          {entry && hasEnded(entry.message) ? (
            <AppText variant="note">{texts.conversationEnded}</AppText>
          ) : null}
          {children}
        </>
      }
    />
  );
}

interface MainActionProps {
  entry: ConversationEntry;
  /** Called when a draft has been deleted. */
  onGone?: () => void;
}

/** A button to reply, or to continue a draft. If a draft can no longer be sent, the button deletes it. */
export function MainAction({ entry, onGone }: MainActionProps) {
  const [first] = useMessageActions(entry, onGone);
  return first && (entry.message.draftid || takesReply(entry)) ? <AppButton {...first} /> : null;
}

const styles = StyleSheet.create({
  page: { paddingVertical: 20 },
  head: { gap: 8, paddingBottom: 15 },
  letter: { paddingBottom: 15 },
});
