import { type NotificationRecord, notificationOperations } from '../../src/services/member/notifications';
import type { Language } from '../../src/services/member/session';
import { olderNotificationOperations } from '../../src/services/older/notifications';
import { type Asking, answer, type Call } from '../answering';
import { claimsFor } from '../members/claims/claimsFor';
import { languageOf, openDelegation } from '../members/openPlan';
import { answersIn } from '../messages/post';

type Words = Readonly<Record<Language, readonly [title: string, text: string]>>;

const SENT: readonly { id: string; daysAgo: number; link: string; words: Words }[] = [
  {
    id: 'claim',
    daysAgo: 1,
    link: 'claims',
    words: {
      en: ['A claim was decided', 'See what your plan paid and what is left for you.'],
      es: ['Hay una decisión sobre una reclamación', 'Vea qué pagó su plan y qué le queda a usted.'],
    },
  },
  {
    id: 'card',
    daysAgo: 8,
    link: 'idCard',
    words: {
      en: ['Your new member ID card is here', 'Show it from your phone, or save it to your wallet.'],
      es: ['Su nueva tarjeta de miembro está aquí', 'Muéstrela en el teléfono o guárdela en su billetera.'],
    },
  },
];

/** Members read it as it is sent. */
const written = (time: number, call: Asking) =>
  new Date(time).toLocaleDateString(`${languageOf(call)}-US`, {
    month: 'long',
    day: 'numeric',
  });

const ANSWERED: Readonly<Record<Language, string>> = {
  en: 'We’ve answered your message',
  es: 'Respondimos a su mensaje',
};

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

/** Nobody hears of a decision who has none. */
const concerns = (call: Asking, id: string) =>
  id !== 'claim' || claimsFor(call).some(({ record }) => record.totalMemberResponsibility !== undefined);

const news = (call: Asking): NotificationRecord[] =>
  SENT.filter(({ id }) => concerns(call, id)).map(({ id, daysAgo, link, words }) => {
    const [title, cardContent] = words[languageOf(call)];
    const sendDate = written(Date.now() - daysAgo * 86_400_000, call);
    return { messageId: id, title, cardContent, sendDate, link: { type: 'native', name: link } };
  });

const archived = ({ memory }: Asking) => memory.get('archivedNotifications', () => new Set<string>());

function list(call: Asking) {
  const messages = [...answers(call), ...news(call)].filter(
    ({ messageId }) => !archived(call).has(messageId),
  );
  return { data: { messages, notReadCount: messages.length, count: messages.length } };
}

function archive(call: Call<{ messageId: string }>) {
  archived(call).add(call.request.messageId);
  return {};
}

const done = () => ({});

answer(notificationOperations, {
  getNotification: list,
  getArchiveMessages: archive,
  getNotifyMessagesActivity: done,
  getRegisterDevice: done,
});
answer(olderNotificationOperations, {
  getNotification: list,
  postArchive: archive,
  postMessageActivity: done,
  postFCMToken: done,
});
