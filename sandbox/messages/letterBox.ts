import type { Draft, NewMessage } from '../../src/services/member/compose';
import type { Language } from '../../src/services/member/session';
import { type Asking, refuse } from '../answering';
import { lastTaxYear } from '../documents/taxYear';
import { isDocument } from '../fileTypes';
import { claimsOf } from '../members/claims/claimsOf';
import { contractOf, languageOf, openDelegation } from '../members/openPlan';
import { makePdf } from '../pdf';
import type { Words } from '../words';
import { draftsIn } from './begun';
import { newId } from './newId';
import { routineOf, type Story, storiesOf } from './stories';
import { topicOf } from './topics';

export interface KeptFile {
  id: string;
  fileName: string;
  /** In Base64. */
  content: () => string;
  time: number;
}

export interface Letter {
  by: 'Member' | 'plan';
  /** May be in the future. The letter arrives at that time. */
  time: number;
  /** The plan's letters may contain markup. */
  text: string;
  files: readonly KeptFile[];
  /** Also shown as a notification on the phone. */
  isNews?: true;
}

export interface Conversation {
  id: string;
  topic: { id: string; name: string };
  subject: string;
  claim?: string;
  /** Its name, if the letter is about another plan than the one whose letter box this is. */
  plan?: string;
  /** The person whom it is about. */
  person?: Pick<NewMessage, 'memberfirstname' | 'memberlastname'>;
  /** Oldest first. */
  letters: Letter[];
  /** Everything that the plan has written after this time is unread. */
  readUntil: number;
  isArchived?: boolean;
  isClosed?: boolean;
  isNotice?: boolean;
}

export interface KeptDraft extends Draft {
  draftid: string;
  time: number;
}

/** The reader of the demo letters. These always appear in the language that is currently chosen. */
interface Reader {
  language: Language;
}

interface LetterBox {
  reader: Reader;
  conversations: Conversation[];
  drafts: KeptDraft[];
  files: Map<string, KeptFile>;
}

const HOUR = 3_600_000;
/** The letters that have arrived, in order: the plan's answer may have been sent before the member wrote again. */
export const arrived = ({ letters }: Conversation) =>
  letters.filter(({ time }) => time <= Date.now()).sort((one, other) => one.time - other.time);
export const lettersBy = (by: Letter['by'], conversation: Conversation) =>
  arrived(conversation).filter(letter => letter.by === by);

export const isUnread = (conversation: Conversation) =>
  lettersBy('plan', conversation).some(({ time }) => time > conversation.readUntil);

function conversationOf(story: Story, asking: Asking, reader: Reader): Conversation {
  const contract = contractOf(asking);
  const begun = new Date(Date.now() - (story.letters[0]?.hoursAgo ?? 0) * HOUR);
  const told = (words: Words) => words[reader.language].replace('[tax year]', String(lastTaxYear(begun)));
  const letters = story.letters.map(({ by, hoursAgo, text, file }): Letter => {
    const time = Date.now() - hoursAgo * HOUR;
    const made = file && {
      id: newId('file'),
      get fileName() {
        return `${told(file.name)}.pdf`;
      },
      content: () =>
        makePdf(told(file.name), reader.language, file.lines[reader.language]).toString('base64'),
      time,
    };
    return {
      by,
      time,
      get text() {
        return told(text);
      },
      files: made ? [made] : [],
    };
  });
  const { gnInkeBusinessId: id, gnInkeTskTypeName: name } = topicOf(story.topic);
  const { claimOf, isArchived, isClosed, isNotice, isUnread: hasNews } = story;
  return {
    id: newId('conversation'),
    topic: { id, name },
    get subject() {
      return told(story.subject);
    },
    claim:
      claimOf &&
      claimsOf(contract, reader.language).find(
        ({ bill }) => bill.services.includes(claimOf) && bill.status === 'Denied',
      )?.record.id,
    letters,
    readUntil: (letters.at(-1)?.time ?? 0) - (hasNews ? 1 : 0),
    isArchived,
    isClosed,
    isNotice,
  };
}

/** The letters between the plan and the owner of the open plan. Helpers can't read them. */
export function letterBoxOf(asking: Asking): LetterBox {
  if (openDelegation(asking)) throw refuse(403, 'Messages are between the plan and its member');
  const contract = contractOf(asking);
  const language = languageOf(asking);
  const box = asking.memory.get(`letters of ${contract}`, (): LetterBox => {
    const reader = { language };
    const told = [...storiesOf(contract), ...routineOf(contract)];
    const conversations = told.map(story => conversationOf(story, asking, reader));
    const files = conversations.flatMap(({ letters }) => letters.flatMap(letter => letter.files));
    return {
      reader,
      conversations,
      drafts: draftsIn(conversations, asking),
      files: new Map(files.map(file => [file.id, file])),
    };
  });
  box.reader.language = language;
  return box;
}

/** The number of conversations with unread letters, as shown by the folder, the tab and the home. */
export const countUnread = (asking: Asking) =>
  openDelegation(asking)
    ? 0
    : letterBoxOf(asking).conversations.filter(
        conversation => !conversation.isArchived && isUnread(conversation),
      ).length;

export function fileIn(asking: Asking, id: string) {
  const file = letterBoxOf(asking).files.get(id);
  if (!file) throw refuse(404, 'No such file');
  return file;
}

export function conversationIn(asking: Asking, id?: string): Conversation {
  const found = letterBoxOf(asking).conversations.find(conversation => conversation.id === id);
  if (!found) throw refuse(404, 'No such conversation');
  return found;
}

/** Stores a file that a member sends. Only documents and photos are accepted, so that nobody opens a program. */
export function keepFile(fileName: string, content: string, asking: Asking) {
  if (!isDocument(fileName)) throw refuse(400, 'Neither a document nor a photo');
  const file = { id: newId('file'), fileName, content: () => content, time: Date.now() };
  letterBoxOf(asking).files.set(file.id, file);
  return file;
}
