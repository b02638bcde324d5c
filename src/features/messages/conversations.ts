import type { Draft } from '@/services/member/compose';
import type {
  ConversationEntry,
  ConversationPage,
  ConversationRecord,
  ConversationUpdate,
} from '@/services/member/messages';

type Entries = readonly ConversationEntry[];
export type Range = readonly [first: number, last: number];

/** The folders by their index in the message centre: inbox, sent, drafts, archive. */
export const FOLDERS = [
  { convMode: 'inbox', deleteIndicator: 'No' },
  { convMode: 'sent', deleteIndicator: 'No' },
  { convMode: 'draft', deleteIndicator: 'No' },
  { convMode: 'archive', deleteIndicator: 'Yes' },
] as const;

/** Their names in texts and reports, in the same order. */
export const FOLDER_NAMES = ['inbox', 'sent', 'drafts', 'archive'] as const;

export const INBOX = 0;
export const SENT = 1;
export const DRAFTS = 2;
export const ARCHIVE = 3;

const PAGE = 10;
export const FIRST_RANGE: Range = [0, PAGE - 1];

/** The next page starts where the list ends, so that nothing is skipped after a conversation has left the list. */
export const nextRange = ({ length }: Entries): Range => [length, length + PAGE - 1];

/** New drafts have no case yet. */
export const keyOf = ({ draftid, caseId, conversationId }: ConversationRecord) =>
  draftid || caseId || conversationId;

const entriesIn = (page?: Partial<ConversationPage> | null): Entries =>
  (page?.conversations ?? []).filter(({ message }) => message);

/**
 * Adds a page to the list. Each conversation appears once, in the back end's order, even if some have arrived or left
 * since the earlier pages.
 */
export function withPage(
  list: Entries,
  [first, last]: Range,
  answer?: Partial<ConversationPage> | null,
): Entries {
  const page = entriesIn(answer);
  const brought = new Map(page.map(entry => [keyOf(entry.message), entry]));
  const isOld = ({ message }: ConversationEntry) => !brought.has(keyOf(message));
  const placeOf = ({ message }: ConversationEntry) =>
    list.findIndex(
      ({ message: held }) =>
        keyOf(held) === keyOf(message) && held.createtimestamp === message.createtimestamp,
    );
  // Finds the last conversation on this page that hasn't changed. Those with new letters have moved up, so their old
  // position says nothing. Whatever was above it in the list and isn't on this page has left the folder.
  const known = page.map(placeOf).findLast(place => place >= 0);
  const isEnd = page.length <= last - first;
  const below = isEnd || known === undefined ? [] : list.slice(Math.max(first, known + 1));
  const joined = [...list.slice(0, first).filter(isOld), ...brought.values(), ...below.filter(isOld)];
  return joined.slice(0, Number(answer?.totalListCount) || undefined);
}

export { isUnread } from '@/member/unreadMessages';

const markOf = ({ category }: ConversationRecord, isRead: boolean) =>
  category === 'Notification' ? isRead : isRead ? 'yes' : 'No';

export const withReadMark = (list: Entries, marked: ConversationRecord, isRead: boolean): Entries =>
  list.map(entry => {
    const { message, threadDetails } = entry;
    if (keyOf(message) !== keyOf(marked)) return entry;
    const read = markOf(message, isRead);
    const thread = threadDetails?.thread;
    return {
      message: { ...message, read },
      threadDetails: thread
        ? { ...threadDetails, thread: { ...thread, message: { ...thread.message, read } } }
        : threadDetails,
    };
  });

/** Updates a draft in the list to its latest saved version. */
export function withDraft(
  list: Entries,
  { subject, message, claimnumber, plantype, ...draft }: Draft,
): Entries {
  const saved = {
    ...draft,
    subject: subject ?? '',
    message: message ?? '',
    claimnumber: claimnumber ?? '',
    plantype: plantype ?? undefined,
  };
  const isIt = ({ draftid }: ConversationRecord) => draftid !== undefined && draftid === draft.draftid;
  return list.map(entry =>
    isIt(entry.message) ? { ...entry, message: { ...entry.message, ...saved } } : entry,
  );
}

export const without = (list: Entries, left: ConversationRecord): Entries =>
  list.filter(({ message }) => keyOf(message) !== keyOf(left));

type Change = { readIndicator: boolean } | { deleteIndicator: 'Yes' | 'No' };

/** The request to mark, archive or move back a conversation. */
export const updateOf = (
  { category, caseId, conversationId, taskId }: ConversationRecord,
  change: Change,
): ConversationUpdate => ({
  category,
  updateTaskConversationDetailsList: [{ caseId, conversationId, ...change, taskId }],
});
