/*
 * Lets members write to the plan and plays the plan's part. Both begin and reply add the member's
 * letter together with an answer dated 20 seconds ahead. No timer is needed: the answer is stored
 * at once, and readers of the letter box leave it out until its time has come. From then on it is
 * unread, and answersIn lists it as a notification.
 */
import type { AttachmentReference } from '../../src/services/member/compose';
import { type Asking, refuse } from '../answering';
import { languageOf } from '../members/openPlan';
import type { Words } from '../words';
import { type Conversation, fileIn, type Letter, letterBoxOf } from './letterBox';
import { newId } from './newId';

/** In milliseconds. The plan's answer comes late enough to look around first, and soon enough to wait for it. */
const ANSWERED_AFTER = 20_000;

const WORDS = {
  received: {
    en: 'We have your message. A person will read it and answer here, usually within two business days.',
    es: 'Recibimos su mensaje. Una persona lo lee y le responde aquí, por lo general en dos días hábiles.',
  },
  question: {
    en: 'Thank you for writing. Which part of this claim is not clear to you: what was paid, or what is left for you?',
    es: 'Gracias por escribir. ¿Qué parte de esta reclamación no está clara: lo que se pagó o lo que le queda a usted?',
  },
  answer: {
    en: 'Thank you for writing. We looked into it, and you don’t have to do anything. Write again if something is not clear.',
    es: 'Gracias por escribir. Lo revisamos y no tiene que hacer nada. Escríbanos de nuevo si algo no está claro.',
  },
} satisfies Record<string, Words>;

/**
 * With 0 the letter is there immediately and is no news; with 20,000 it arrives later and becomes
 * a notification. The text is fixed in the language chosen now, unlike that of the demo letters.
 */
const byPlan = (what: keyof typeof WORDS, after: number, asking: Asking): Letter => ({
  by: 'plan',
  time: Date.now() + after,
  text: WORDS[what][languageOf(asking)],
  files: [],
  isNews: after > 0 ? true : undefined,
});

/**
 * Files must already be in the letter box, where keepFile puts them. For an unknown ID, fileIn
 * refuses with 404.
 */
function byMember(text: string, references: readonly SentFile[], asking: Asking): Letter {
  const files = references.map(({ imageId }) => fileIn(asking, imageId));
  return { by: 'Member', time: Date.now(), text, files };
}

type SentFile = Pick<AttachmentReference, 'imageId'>;

interface NewLetter {
  topic: string;
  topicId: string;
  subject: string;
  message: string;
  claim?: string | null;
  plan?: string;
  person?: Conversation['person'];
  files: readonly SentFile[];
}

/** Starts a conversation, and confirms it at once. Shortly after, somebody answers, or has a question about a claim. */
export function begin(letter: NewLetter, asking: Asking): Conversation {
  const { topic, topicId, subject, message, claim, plan, person, files } = letter;
  // Made before anything is stored, so that a missing file leaves no half-begun conversation
  // behind.
  const own = byMember(message, files, asking);
  // The member's letter is made first and the confirmation right after it. Even if both have the
  // same time, sorting keeps this order.
  const conversation: Conversation = {
    id: newId('conversation'),
    topic: { id: topicId, name: topic },
    subject,
    claim: claim || undefined,
    plan,
    person,
    letters: [
      own,
      byPlan('received', 0, asking),
      byPlan(claim ? 'question' : 'answer', ANSWERED_AFTER, asking),
    ],
    // The confirmation doesn't count as unread.
    readUntil: Date.now(),
  };
  // Helpers are refused here at the latest, as letterBoxOf doesn't open the box for them.
  letterBoxOf(asking).conversations.push(conversation);
  return conversation;
}

export function reply(
  conversation: Conversation,
  message: string,
  files: readonly SentFile[],
  asking: Asking,
) {
  if (conversation.isClosed || conversation.isNotice) throw refuse(409, 'This conversation has ended');
  // Both letters are made before either is added, so a refused file leaves the conversation as it
  // was. A second reply within 20 seconds is stored behind the first answer although it is
  // earlier, which is why arrived sorts by time.
  conversation.letters.push(byMember(message, files, asking), byPlan('answer', ANSWERED_AFTER, asking));
  // Writing again brings an archived conversation back into the inbox and the sent folder.
  conversation.isArchived = false;
}

/** The answers that the member's phone shows as notifications, newest first. */
export const answersIn = (asking: Asking) =>
  letterBoxOf(asking)
    .conversations.flatMap(({ id, subject, letters }) =>
      letters.flatMap(({ isNews, time }) => (isNews && time <= Date.now() ? { id, subject, time } : [])),
    )
    .sort((one, other) => other.time - one.time);
