/*
 * Shows one conversation, given either as its folder's entry or as no more than a case id. Unless
 * it is a draft, its details are requested, and the listed entry fills the title until they
 * arrive. Details that hold a message replace the entry, supply the letters and cause an unread
 * conversation to be marked as read. The menu and the main action wait for the state 'shown', so
 * for anything but a draft they work on the loaded details.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { ConversationEntry } from '@/services/member/messages';
import { markConversation } from '../conversationActions';
import { isUnread } from '../conversations';
import { folderCalls } from '../slice/folderCalls';
import { messages } from '../state';
import { useToFolders } from '../useToFolders';
import { Letter } from './conversation/Letter';
import { MessageMenu } from './conversation/MessageMenu';
import { takesReply, useMessageActions } from './conversation/useMessageActions';

interface MessageDetailsProps {
  /** As its folder lists it. */
  entry?: ConversationEntry;
  /** All that a notification knows of it. */
  caseId?: string;
}

/**
 * Blanks for what a bare case id leaves open, so that the question has the same four fields either
 * way.
 */
const UNKNOWN = { conversationId: '', taskId: '', category: '' };

/** One conversation, from its first letter to the newest. A draft is shown as it was left. */
export default function MessageDetails({ entry, caseId = '' }: MessageDetailsProps) {
  const texts = useTexts('messageCenter');
  const store = useStore<object>();
  const known = entry?.message;
  const question = known
    ? {
        caseId: known.caseId,
        conversationId: known.conversationId,
        taskId: known.taskId,
        category: known.category,
      }
    : { ...UNKNOWN, caseId };
  const isDraft = Boolean(known?.draftid);
  // A draft asks nothing, since its text and attachments are already in the entry.
  const { state, answer, retry } = useAnswer(
    messages,
    folderCalls.getConversationDetails,
    isDraft ? undefined : question,
  );
  // An answer may come without a message. It then counts as not found, and the listed entry stays
  // in use.
  const found = answer?.data?.message ? answer.data : undefined;
  const shown = found ?? entry;
  // As an effect event this reads the latest conversation without being a dependency. The effect
  // below therefore runs when a conversation is first there, not at each new answer object, which
  // could undo a mark as unread.
  const read = useEffectEvent(() => {
    if (found && isUnread(found.message)) void markConversation(store, found.message, true);
  });
  const isHere = Boolean(found);
  useEffect(() => {
    if (isHere) read();
  }, [isHere]);

  const draft = { from: 'Member', message: known?.message, attachments: known?.attachmentsdata };
  // Replies without a message drop out in flatMap. The rest is turned round to put the oldest
  // first: replies 3, empty, 1 become letters 1, 3. flatMap has made a new array, so reverse
  // leaves the stored answer as it is.
  const letters = isDraft
    ? [draft]
    : (found?.threadDetails?.thread?.replies ?? []).flatMap(reply => reply?.message ?? []).reverse();
  // A finished request without a message is turned into a failure; otherwise the page would look
  // complete with no letters on it. A draft has nothing to wait for.
  const stateShown = isDraft ? 'shown' : state === 'shown' && !found ? 'failed' : state;
  return (
    <Conversation entry={shown} isReady={stateShown === 'shown'}>
      <PageState state={stateShown} onRetry={retry}>
        {letters.map((letter, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: letters are only ever added at the end
          <Letter key={place} letter={letter} />
        ))}
        {found && !takesReply(found) ? <AppText variant="note">{texts.conversationEnded}</AppText> : null}
      </PageState>
    </Conversation>
  );
}

interface ConversationProps {
  entry?: ConversationEntry;
  isReady: boolean;
  children: React.ReactNode;
}

function Conversation({ entry, isReady, children }: ConversationProps) {
  const texts = useTexts('messageCenter');
  const [isMenuOpen, openMenu] = useState(false);
  const toFolders = useToFolders();
  const { subject, topic, claimnumber, planName } = entry?.message ?? {};
  // The number is passed through a function because replace gives a meaning to signs such as $& in
  // a plain replacement string. A missing number or plan name is filtered out before joining, so
  // no lone separator is left.
  const about = [claimnumber && texts.claim.replace('[number]', () => claimnumber), planName];
  return (
    <>
      <AppHeader
        text={texts.message}
        hideMenu
        action={
          entry && isReady
            ? { icon: Ellipsis, label: texts.options, onPress: () => openMenu(true) }
            : undefined
        }
      />
      <Screen bottom={entry && isReady ? <MainAction entry={entry} /> : null}>
        {entry ? <AppText variant="title">{subject || topic || texts.noSubject}</AppText> : null}
        {entry ? <AppText variant="note">{about.filter(Boolean).join(' · ')}</AppText> : null}
        {children}
      </Screen>
      {entry && isMenuOpen ? (
        <MessageMenu entry={entry} onClose={() => openMenu(false)} onGone={toFolders} />
      ) : null}
    </>
  );
}

/** Answering, or writing on. */
function MainAction({ entry }: { entry: ConversationEntry }) {
  const [first] = useMessageActions(entry);
  // The first action is only fit for the button if it is a draft's or a reply. For a conversation
  // that takes no reply, the first would be marking or archiving, which stay in the menu.
  return first && (entry.message.draftid || takesReply(entry)) ? <AppButton {...first} /> : null;
}
