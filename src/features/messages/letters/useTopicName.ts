import { useTexts } from '@/member/texts';
import { topicOf } from './topicOf';

/** Back ends name a topic in English: members read it in their language. */
export function useTopicName() {
  const { topicNames } = useTexts('messageCenter');
  return (category?: string) => {
    const topic = topicOf(category);
    return topicNames[topic] ?? topic;
  };
}
