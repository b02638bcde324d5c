/*
 * Answers a request for one page of a folder. Conversations or drafts are filtered by folder and
 * search text, sorted newest first, cut to the range, and only then turned into entries. The total
 * counts everything found before the cut, while the unread mark ignores both folder and search.
 */
import type { ConversationPage } from '../../src/services/member/messages';
import type { ConversationsRequest } from '../../src/services/member/session';
import type { Asking } from '../answering';
import { plain } from '../writing';
import { arrived, type Conversation, countUnread, letterBoxOf, lettersBy } from './letterBox';
import { entryOf, entryOfDraft } from './records';

/**
 * Only letters that have arrived count. A conversation with letters from both sides is in the
 * inbox and among the sent ones, until archiving takes it out of both.
 */
const FOLDERS: Readonly<Record<string, (conversation: Conversation) => boolean>> = {
  inbox: conversation => !conversation.isArchived && lettersBy('plan', conversation).length > 0,
  sent: conversation => !conversation.isArchived && lettersBy('Member', conversation).length > 0,
  archive: ({ isArchived = false }) => isArchived,
};

const holds = (words: string) => (texts: readonly (string | null | undefined)[]) =>
  texts.some(text => plain(text ?? '').includes(plain(words)));

export function pageOf(
  { convMode, messagesRange, searchText = '' }: ConversationsRequest,
  asking: Asking,
): ConversationPage {
  // Both ends belong to the page: 0 and 9 become slice(0, 10), which gives ten entries.
  const [first, last] = messagesRange ?? [0, 9];
  const isFound = holds(searchText);
  const { conversations, drafts } = letterBoxOf(asking);
  const hasUnreadMessages = countUnread(asking) > 0;

  if (convMode === 'draft') {
    const found = drafts.filter(({ subject, message }) => isFound([subject, message]));
    const newest = [...found].sort((one, other) => other.time - one.time).slice(first, last + 1);
    const shown = newest.map(draft => entryOfDraft(draft, asking));
    return { totalListCount: found.length, conversations: shown, hasUnreadMessages };
  }
  // Among sent conversations the member's own last letter counts, so a later answer from the plan
  // doesn't move one up.
  const timeOf = (conversation: Conversation) =>
    (convMode === 'sent' ? lettersBy('Member', conversation) : arrived(conversation)).at(-1)?.time ?? 0;
  // A folder name that FOLDERS doesn't have gives an empty page instead of an error.
  const found = conversations
    .filter(conversation => FOLDERS[convMode]?.(conversation))
    .filter(({ subject, letters }) => isFound([subject, ...letters.map(({ text }) => text)]))
    .map(conversation => ({ conversation, time: timeOf(conversation) }))
    .sort((one, other) => other.time - one.time);
  const shown = found
    .slice(first, last + 1)
    .map(({ conversation }) => entryOf(conversation, convMode, asking));
  return { totalListCount: found.length, conversations: shown, hasUnreadMessages };
}
