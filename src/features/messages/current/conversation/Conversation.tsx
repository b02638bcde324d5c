/*
 * Draws the title, the claim and plan, and the letters of a conversation whose state and data come
 * from useConversation, and separately the button for its main action. The title and the line
 * below it stand outside PageState, so they can be read while the letters load or after they have
 * failed.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ConversationEntry } from '@/services/member/messages';
import { useTopicName } from '../../useTopicName';
import { Letter } from './Letter';
import type { useConversation } from './useConversation';
import { answersEnded, takesReply, useMessageActions } from './useMessageActions';

/** What a conversation is about, and its letters. */
export function Conversation({ state, retry, entry, letters, isDraft }: ReturnType<typeof useConversation>) {
  const texts = useTexts('messageCenter');
  const topicName = useTopicName();
  const { subject, topic, claimnumber, planName } = entry?.message ?? {};
  // A function as replacement keeps signs such as $& in a claim number as they are. Empty parts
  // are removed here, so the line is left out when neither part is known.
  const about = [claimnumber && texts.claim.replace('[number]', () => claimnumber), planName].filter(Boolean);
  return (
    <>
      {entry ? <AppText variant="title">{subject || topicName(topic) || texts.noSubject}</AppText> : null}
      {about.length ? <AppText variant="note">{about.join(' · ')}</AppText> : null}
      <PageState state={state} onRetry={retry}>
        {letters.map((letter, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: letters are only ever added at the end
          <Letter key={place} letter={letter} />
        ))}
        {entry && (isDraft ? answersEnded(entry.message) : !takesReply(entry)) ? (
          <AppText variant="note">{texts.conversationEnded}</AppText>
        ) : null}
      </PageState>
    </>
  );
}

/** Answering, or writing on. */
export function MainAction({ entry }: { entry: ConversationEntry }) {
  // A draft leads with editing, or with discarding once its conversation is closed. Otherwise the
  // button appears only for a reply, never for marking or archiving.
  const [first] = useMessageActions(entry);
  return first && (entry.message.draftid || takesReply(entry)) ? <AppButton {...first} /> : null;
}
