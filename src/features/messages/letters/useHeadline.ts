import { paragraphsOf } from '@/components/text/markup';
import { useTexts } from '@/member/texts';
import type { ConversationRecord } from '@/services/member/messages';
import { extractPTagText } from './extractPTagText';
import { useTopicName } from './useTopicName';

const LONGEST = 60;
const shortened = (text = '') =>
  text.length > LONGEST ? text.slice(0, LONGEST).replace(/\s+\S*$/, '…') : text;

/** Returns the title of a conversation: its subject, or else how it begins, or else its topic. */
export function useHeadline() {
  const { noSubject } = useTexts('messageCenter');
  const topicName = useTopicName();
  return ({ subject, message, topic }: Pick<ConversationRecord, 'subject' | 'message' | 'topic'>) => {
    const [beginning] = extractPTagText(message ?? '') ?? paragraphsOf(message ?? '');
    // The subjects of reports end with separators.
    return subject?.replace(/[;\s]+$/, '') || shortened(beginning) || topicName(topic) || noSubject;
  };
}
