import type { FilterSource } from '@/components/lists/filter/choices';
import { useTexts } from '@/member/texts';
import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';
import { getDay } from '../letters/times';
import { useTopicName } from '../letters/useTopicName';
import { isNotice } from './narrowed';

/**
 * The filters for a folder, based on its messages. If older ones haven't been loaded yet, only dates are offered,
 * because only these cover all years.
 */
export function useFilterSections(list: readonly ConversationEntry[], hasMore: boolean): FilterSource[] {
  const texts = useTexts('messageCenter');
  const topicName = useTopicName();
  const section = (key: string, title: string, read: (message: ConversationRecord) => string) => {
    const values = [...new Set(list.map(({ message }) => read(message)))].filter(Boolean);
    const labelOf = (value: string) => (value === 'Member' ? texts.you : topicName(value));
    return { key, title, options: values.map(value => ({ value, label: labelOf(value) })) };
  };
  const kinds = [
    { value: 'messages', label: texts.messages },
    { value: 'notices', label: texts.filterNotices },
  ];
  return [
    {
      key: 'kind',
      title: texts.filterKind,
      face: 'radios' as const,
      options: list.some(({ message }) => isNotice(message)) ? kinds : [],
    },
    {
      key: 'show',
      title: texts.filterShow,
      options: [
        { value: 'unread', label: texts.unread },
        { value: 'files', label: texts.filterFiles },
      ],
    },
    section('from', texts.filterFrom, ({ from = '' }) => from),
    section('topic', texts.filterTopic, ({ topic = '' }) => topic),
    section('year', texts.filterYear, message => getDay(message.createtimestamp).slice(0, 4)),
  ].filter(({ key, options }) => options.length && !(hasMore && key === 'year'));
}
