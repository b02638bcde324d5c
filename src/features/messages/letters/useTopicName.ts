import { useTexts } from '@/member/texts';

/** What a thread is about: some categories end with a code. */
export const topicOf = (category = '') => category.split('XXX')[0]?.trim() ?? '';

/** Back ends name a topic in English: members read it in their language. */
export function useTopicName() {
  const { topicNames } = useTexts('messageCenter');
  return (category?: string) => {
    const topic = topicOf(category);
    return topicNames[topic] ?? topic;
  };
}
