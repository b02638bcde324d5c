import type { FilterChoices } from '@/components/lists/filter/choices';
import { formatDate } from '@/format/formatDate';
import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';
import { isUnread } from '../../conversations';

/** The member's own day of a time that was written in the east. */
export const dayOfMessage = ({ createtimestamp }: ConversationRecord) =>
  formatDate(createtimestamp, 'yyyy-MM-dd', { zone: 'America/New_York' }) ?? '';

export const isNarrowed = ({ chosen, dates }: FilterChoices) =>
  Boolean(dates.from || dates.to || Object.values(chosen).some(values => values.length));

/**
 * The conversations that the member's choices leave: notices to everybody only where they are asked for. Days count
 * once both ends are chosen.
 */
export function narrowed(list: readonly ConversationEntry[], choices: FilterChoices) {
  const { chosen, dates } = choices;
  const fits = (section: string, value = '') => !chosen[section]?.length || chosen[section].includes(value);
  const shows = (value: string) => chosen.show?.includes(value);
  if (!isNarrowed(choices)) return list;
  return list.filter(({ message }) => {
    const day = dayOfMessage(message);
    return (
      Boolean(shows('notices')) === (message.category === 'Notification') &&
      (!shows('unread') || isUnread(message)) &&
      (!shows('files') || String(message.attachmentIndicator) === 'true') &&
      fits('from', message.from) &&
      fits('topic', message.topic) &&
      fits('year', day.slice(0, 4)) &&
      (!dates.from || !dates.to || (day >= dates.from && day <= dates.to))
    );
  });
}
