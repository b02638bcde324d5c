/*
 * Turns the conversations and drafts kept in the letter box into the records that the member
 * service's types describe. entryOf builds one row of a folder's list; detailsOf takes the inbox
 * row of the same conversation and adds the letters from threadOf. entryOfDraft looks up the
 * conversation that a draft answers and attaches its thread in the same way. The plan's name as
 * sender follows the language of whoever asks, so the records are built anew from each Asking.
 */
import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns/format';
import type { AcceptedAttachment } from '../../src/services/member/compose';
import type {
  AttachedFile,
  ConversationEntry,
  ConversationRecord,
  FileQuestion,
  Thread,
} from '../../src/services/member/messages';
import type { Asking, Call } from '../answering';
import { languageOf, openPlan } from '../members/openPlan';
import {
  arrived,
  type Conversation,
  fileIn,
  isUnread,
  type KeptDraft,
  type KeptFile,
  type Letter,
  letterBoxOf,
  lettersBy,
} from './letterBox';

const PLAN = { en: 'Member Services', es: 'Atención a miembros' };

/** The back end uses Eastern time. */
const easternTime = (time: number) => format(new TZDate(time, 'America/New_York'), 'yyyy-MM-dd HH:mm:ss.SSS');

/**
 * The ampersand is replaced first, or the one in a fresh "&lt;" would be escaped again and show up
 * as text. Each line break starts a new paragraph, so an empty line gives an empty paragraph.
 */
const paragraphs = (text: string) =>
  text
    .replace(/&/g, '&amp;')
    .replace(/</g, '&lt;')
    .split('\n')
    .map(line => `<p>${line}</p>`)
    .join('');

/** Only the plan's letters contain markup. */
const markupOf = ({ by, text }: Letter) => (by === 'plan' && text.startsWith('<') ? text : paragraphs(text));

export const recordOfFile = ({ id, fileName, time }: KeptFile): AcceptedAttachment => ({
  status: 'ACCEPTED',
  id,
  fileName,
  processedDTTM: easternTime(time),
});

export function fileFor(call: Call<FileQuestion>): AttachedFile {
  const { id, fileName, time, content } = fileIn(call, call.request.attachmentId);
  // "scan.pdf" gives "pdf". Without a dot, lastIndexOf returns -1 and the slice starts at 0, so
  // the whole name is the type.
  const fileType = fileName.slice(fileName.lastIndexOf('.') + 1);
  // The content is a function that only runs here; lists describe a file with recordOfFile and
  // don't produce its content.
  return { content: content(), contentInfo: { id, rcvdDttm: easternTime(time), fileType } };
}

const senderOf = ({ by }: Letter, asking: Asking) => (by === 'plan' ? PLAN[languageOf(asking)] : by);

function threadOf(conversation: Conversation, asking: Asking): Thread {
  const letters = arrived(conversation).map(letter => ({
    message: {
      from: senderOf(letter, asking),
      createtimestamp: easternTime(letter.time),
      message: markupOf(letter),
      status: conversation.isClosed ? 'closed' : 'open',
      attachments: letter.files.map(recordOfFile),
    },
  }));
  // The newest letter comes first in a thread. The reversal happens in place, but on the list that
  // map has just made, so the conversation keeps its own order.
  return { replies: letters.reverse() };
}

/** A conversation in a folder's list, with its newest letter that belongs in this folder. */
export function entryOf(conversation: Conversation, folder: string, asking: Asking): ConversationEntry {
  const { id, topic, subject, claim, isNotice, isClosed } = conversation;
  const letters = folder === 'sent' ? lettersBy('Member', conversation) : arrived(conversation);
  // The conversation must have a letter for this folder. With an empty list this would be
  // undefined, and senderOf would throw.
  const newest = letters.at(-1) as Letter;
  const hasNews = folder !== 'sent' && isUnread(conversation);
  // Notices carry a boolean here, other conversations the words "No" and "yes", spelt just like
  // that. In the sent folder nothing counts as news.
  const read = isNotice ? !hasNews : hasNews ? 'No' : 'yes';
  // Files count for the whole conversation, so a row in the sent folder also shows the plan's
  // attachments.
  const files = arrived(conversation).flatMap(letter => letter.files);
  const planName = conversation.plan || openPlan(asking)?.contract.planName;
  // The person's fields are spread last and win over fields of the same name. A notice is "CLOSED"
  // here even without isClosed.
  const message: ConversationRecord = {
    caseId: id,
    conversationId: `C-${id}`,
    taskId: `T-${id}`,
    category: isNotice ? 'Notification' : topic.name,
    read,
    from: senderOf(newest, asking),
    subject,
    topic: topic.name,
    topicid: topic.id,
    planName,
    status: isClosed || isNotice ? 'CLOSED' : 'OPEN',
    createtimestamp: easternTime(newest.time),
    attachmentIndicator: files.length > 0,
    message: markupOf(newest),
    claimnumber: claim,
    ...conversation.person,
  };
  return {
    message,
    threadDetails: {
      thread: { message: { read } },
      plantype: planName,
      claimnumber: claim,
      topic: topic.name,
      topicid: topic.id,
      subject,
      attachments: files.map(recordOfFile),
    },
  };
}

export function detailsOf(conversation: Conversation, asking: Asking): ConversationEntry {
  const { message, threadDetails } = entryOf(conversation, 'inbox', asking);
  // The thread from the row holds the read mark, and threadOf only adds the replies, so both
  // survive the merge.
  const thread = { ...threadDetails?.thread, ...threadOf(conversation, asking) };
  return { message, threadDetails: { ...threadDetails, thread } };
}

/** A draft only belongs to a conversation if it is a reply. */
export function entryOfDraft({ time, ...draft }: KeptDraft, asking: Asking): ConversationEntry {
  const answered = letterBoxOf(asking).conversations.find(({ id }) => id === draft.caseid);
  // These fields go into both halves of the entry. A null becomes undefined, which JSON leaves
  // out, but missing attachments become an empty list.
  const written = {
    draftid: draft.draftid,
    topic: draft.topic,
    topicid: draft.topicid,
    subject: draft.subject ?? undefined,
    message: draft.message ?? undefined,
    plantype: draft.plantype ?? undefined,
    claimnumber: draft.claimnumber ?? undefined,
    attachmentsdata: draft.attachmentsdata ?? [],
  };
  const category = answered?.topic.name ?? '';
  const conversationId = answered ? `C-${answered.id}` : '';
  const taskId = answered ? `T-${answered.id}` : '';
  // The time of a draft is in ISO format and UTC, unlike the Eastern time of letters. A draft that
  // answers nothing gets empty ids and no original thread, but threadDetails still keeps its own
  // taskid.
  return {
    message: {
      ...written,
      caseId: answered?.id ?? '',
      conversationId,
      taskId,
      category,
      read: 'yes',
      from: 'Member',
      planName: draft.plantype ?? undefined,
      status: draft.status,
      createtimestamp: new Date(time).toISOString(),
      editdraftmode: draft.editdraftmode,
      memberfirstname: draft.memberfirstname,
      memberlastname: draft.memberlastname,
      originalThread: answered && threadOf(answered, asking),
    },
    threadDetails: {
      ...written,
      caseid: answered?.id,
      category,
      conversationId,
      taskid: answered ? taskId : draft.taskid,
      tasktypeid: draft.tasktypeid,
    },
  };
}
