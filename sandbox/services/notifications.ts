/*
 * Builds the list of notifications at each request from two sources: the plan's answers to
 * messages, and the fixed entries in `SENT`. Nothing but the IDs of archived notifications is
 * stored, and `list` leaves those out. The current and the older operations share the same
 * functions, so both show the same list and archive into the same set.
 */
import {
  type DeviceRegistration,
  type NotificationRecord,
  notificationOperations,
} from '../../src/services/member/notifications';
import type { Language } from '../../src/services/member/session';
import { olderNotificationOperations } from '../../src/services/older/notifications';
import { type Asking, answer, type Call } from '../answering';
import { decidedClaimsFor } from '../members/claims/claimsFor';
import { daysSinceDecision } from '../members/claims/claimsOf';
import { checkNumbers, languageOf, openDelegation } from '../members/openPlan';
import { answersIn } from '../messages/post';
import type { Words } from '../words';

type News = Readonly<Record<Language, readonly [title: string, text: string]>>;

interface Sent {
  /**
   * Becomes the `messageId`, under which the notification is archived. It must differ from the
   * other entries, or archiving one would hide both.
   */
  id: string;
  /** Undefined if there was no such decision. */
  daysAgo: (call: Asking) => number | undefined;
  link: string;
  words: News;
}

const SENT: readonly Sent[] = [
  {
    id: 'claim',
    daysAgo: call => {
      // Takes the first decided claim as the latest, so this depends on the order of
      // `decidedClaimsFor`. Without any, `latest` is undefined and the entry is left out.
      const [latest] = decidedClaimsFor(call);
      return latest && daysSinceDecision(latest.bill);
    },
    link: 'claims',
    words: {
      en: ['A claim was decided', 'See what the plan paid and what is left to pay.'],
      es: ['Hay una decisión sobre una reclamación', 'Vea qué pagó el plan y qué queda por pagar.'],
    },
  },
  {
    id: 'card',
    daysAgo: () => 8,
    link: 'idCard',
    words: {
      en: ['A new member ID card is here', 'Show it from your phone, or save it to your wallet.'],
      es: ['Hay una nueva tarjeta de miembro', 'Muéstrela en el teléfono o guárdela en su billetera.'],
    },
  },
];

/** The app shows this date exactly as it is sent. */
const written = (time: number, call: Asking) =>
  new Date(time).toLocaleDateString(`${languageOf(call)}-US`, {
    month: 'long',
    day: 'numeric',
  });

const ANSWERED: Words = {
  en: 'We’ve answered your message',
  es: 'Respondimos a su mensaje',
};

/**
 * Helpers get an empty list, since these entries reveal the subjects of the member's messages. The
 * ID is made from the answer's time, so it is the same at each request and archiving it lasts.
 */
const answers = (call: Asking): NotificationRecord[] =>
  openDelegation(call)
    ? []
    : answersIn(call).map(({ id, subject, time }) => ({
        messageId: `answer-${time}`,
        title: ANSWERED[languageOf(call)],
        cardContent: subject,
        sendDate: written(time, call),
        link: { type: 'native', name: 'messageCenter', caseId: id },
      }));

const news = (call: Asking): NotificationRecord[] =>
  SENT.flatMap(({ id, daysAgo, link, words }) => {
    const days = daysAgo(call);
    // Compares with undefined because 0 is a valid result: a decision made today must still be
    // shown.
    if (days === undefined) return [];
    const [title, cardContent] = words[languageOf(call)];
    // Days are turned into milliseconds: 8 days are 691,200,000 ms before now.
    const sendDate = written(Date.now() - days * 86_400_000, call);
    return { messageId: id, title, cardContent, sendDate, link: { type: 'native', name: link } };
  });

/**
 * `archive` adds to this set without storing it again, so the memory has to keep the set that is
 * created on first use.
 */
const archived = ({ memory }: Asking) => memory.get('archivedNotifications', () => new Set<string>());

function list(call: Asking) {
  const messages = [...answers(call), ...news(call)].filter(
    ({ messageId }) => !archived(call).has(messageId),
  );
  // Both counts are taken after filtering, so archiving a notification lowers them. There is no
  // separate read state: whatever is listed counts as not read.
  return { data: { messages, notReadCount: messages.length, count: messages.length } };
}

function archive(call: Call<{ messageId: string }>) {
  archived(call).add(call.request.messageId);
  return {};
}

const done = () => ({});

/** Nobody gets the news of a plan that they may not see, whatever number the request contains. */
function register(call: Call<DeviceRegistration>) {
  checkNumbers(call, call.request.hccId, call.request.memberId);
  return {};
}

answer(notificationOperations, {
  getNotification: list,
  getArchiveMessages: archive,
  getNotifyMessagesActivity: done,
  getRegisterDevice: register,
});
answer(olderNotificationOperations, {
  getNotification: list,
  postArchive: archive,
  postMessageActivity: done,
  postFCMToken: register,
});
