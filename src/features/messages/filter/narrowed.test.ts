import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import type { ConversationRecord } from '@/services/member/messages';
import { getDay } from '../letters/times';
import { narrowed, narrowedAlerts, withKind } from './narrowed';

// Messages have the plan's time, so for the member it may already be the next day.
const [FIRST, LAST] = ['2023-03-05 12:00:00.000', '2024-03-05 12:00:00.000'];

const record = (caseId: string, more: Partial<ConversationRecord>): ConversationRecord => ({
  caseId,
  conversationId: caseId,
  taskId: caseId,
  category: 'Claims',
  read: 'yes',
  createtimestamp: LAST,
  ...more,
});
const list = [
  record('a', { read: 'No' }),
  record('b', { createtimestamp: FIRST, attachmentIndicator: true }),
  record('c', { category: 'Notification', read: false }),
  record('d', { category: 'Notification', read: true }),
].map(message => ({ message }));
const alerts = [
  { id: 'x', lastModified: getDay(LAST) },
  { id: 'y', lastModified: getDay(FIRST) },
];

const cases: [what: string, choices: Partial<FilterChoices>, messages: string, news: string][] = [
  ['unread messages', { chosen: { show: ['unread'] } }, 'a', 'xy'],
  ['unread notices', { chosen: { show: ['unread'], kind: ['notices'] } }, 'c', 'xy'],
  ['nothing in particular', withKind(noChoices, [{ key: 'kind', title: '', options: [] }]), 'ab', 'xy'],
  ['with files', { chosen: { show: ['files'] } }, 'b', 'xy'],
  ['a year', { chosen: { year: ['2023'] } }, 'b', 'y'],
  ['both ends belong to the days', { dates: { from: getDay(FIRST), to: getDay(LAST) } }, 'ab', 'xy'],
  ['an end alone', { dates: { from: '', to: '2023-12-31' } }, 'b', 'y'],
  ['a beginning alone', { dates: { from: '2024-01-01', to: '' } }, 'a', 'x'],
  [
    'days and year together',
    { chosen: { year: ['2024'] }, dates: { from: '2023-01-01', to: '2024-03-04' } },
    '',
    '',
  ],
];

test.each(cases)('%s', (_what, some, messages, news) => {
  const choices = { ...noChoices, ...some };
  expect(
    narrowed(list, choices)
      .map(({ message }) => message.caseId)
      .join(''),
  ).toBe(messages);
  expect(
    narrowedAlerts(alerts, choices)
      .map(({ id }) => id)
      .join(''),
  ).toBe(news);
});
