import { useTexts } from '@/member/texts';

/** The topic of a thread. Some categories end with a code, which is removed. */
export const topicOf = (category = '') => category.split('XXX')[0]?.trim() ?? '';

/** Translates topics, which back ends send in English. */
export function useTopicName() {
  const { topicNames } = useTexts('messageCenter');
  return (category?: string) => {
    const topic = topicOf(category);
    return topicNames[topic] ?? topic;
  };
}
