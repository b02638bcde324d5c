import { type FilterChoices, type FilterSource, hasChoices } from '@/components/lists/filter/choices';
import { formatDate } from '@/format/formatDate';
import type { Alert } from '@/services/member/dashboard';
import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';
import { isUnread } from '../conversations';
import { getDay } from '../letters/times';

export const isNotice = ({ category }: Pick<ConversationRecord, 'category'>) => category === 'Notification';

/** If a folder has both kinds and the member hasn't chosen one, the filters apply to messages. */
export const withKind = (choices: FilterChoices, sections: readonly FilterSource[]): FilterChoices =>
  choices.chosen.kind?.length || !sections.some(({ key }) => key === 'kind')
    ? choices
    : { ...choices, chosen: { ...choices.chosen, kind: ['messages'] } };

/** Whether a day matches the chosen years and range. Without a start or an end, the range is open on that side. */
const isDayChosen = (day: string, { chosen, dates }: FilterChoices) =>
  (!chosen.year?.length || chosen.year.includes(day.slice(0, 4))) &&
  (!dates.from || day >= dates.from) &&
  (!dates.to || day <= dates.to);

export const dayOfAlert = ({ lastModified }: Alert) => formatDate(lastModified, 'yyyy-MM-dd') ?? '';

export const narrowedAlerts = (alerts: readonly Alert[], choices: FilterChoices) =>
  alerts.filter(alert => isDayChosen(dayOfAlert(alert), choices));

/** The conversations that match the member's filters. These are either messages or announcements, never both. */
export function narrowed(list: readonly ConversationEntry[], choices: FilterChoices) {
  const { chosen } = choices;
  const fits = (section: string, value = '') => !chosen[section]?.length || chosen[section].includes(value);
  const shows = (value: string) => chosen.show?.includes(value);
  if (!hasChoices(choices)) return list;
  return list.filter(
    ({ message }) =>
      Boolean(chosen.kind?.includes('notices')) === isNotice(message) &&
      (!shows('unread') || isUnread(message)) &&
      (!shows('files') || String(message.attachmentIndicator) === 'true') &&
      fits('from', message.from) &&
      fits('topic', message.topic) &&
      isDayChosen(getDay(message.createtimestamp), choices),
  );
}
