import { paragraphsOf } from '@/components/text/markup';
import { useTexts } from '@/member/texts';
import type { ConversationRecord } from '@/services/member/messages';
import { extractPTagText } from './extractPTagText';
import { useTopicName } from './useTopicName';

const LONGEST = 60;
const shortened = (text = '') =>
  text.length > LONGEST ? text.slice(0, LONGEST).replace(/\s+\S*$/, '…') : text;

/** What a conversation is called: by its subject, else by how it begins, else by what it is about. */
export function useHeadline() {
  const { noSubject } = useTexts('messageCenter');
  const topicName = useTopicName();
  return ({ subject, message, topic }: Pick<ConversationRecord, 'subject' | 'message' | 'topic'>) => {
    const [beginning] = extractPTagText(message ?? '') ?? paragraphsOf(message ?? '');
    // A report's subject ends where more words may follow.
    return subject?.replace(/[;\s]+$/, '') || shortened(beginning) || topicName(topic) || noSubject;
  };
}
