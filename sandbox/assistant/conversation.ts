import type { ChatReplyItem } from '../../src/services/chat/reply';
import { contractOf } from '../members/openPlan';
import { earlierTalk } from './earlierTalk';
import type { Answer, Asking } from './speech';
import { answerTo } from './understand';

type Talker = Pick<Asking, 'member' | 'memory'>;

/**
 * The messages of each conversation about the open plan, starting with the oldest. They are stored by plan, so that
 * helpers can't read them any more once they have lost their access to it.
 */
const logsFor = (asking: Talker) =>
  asking.memory.get(`talks about ${contractOf(asking)}`, () => new Map<string, ChatReplyItem[]>());

export const historyOf = (asking: Talker, conversation: string): ChatReplyItem[] =>
  logsFor(asking).get(conversation) ?? [];

function note(asking: Talker, conversation: string, items: Answer) {
  const sentAt = new Date().toISOString();
  const log = [...historyOf(asking, conversation), ...items.map(item => ({ ...item, sentAt }))];
  logsFor(asking).set(conversation, log);
}

export function begin(asking: Talker, conversation: string, greeting: Answer) {
  logsFor(asking).set(conversation, earlierTalk(asking.member));
  note(asking, conversation, greeting);
}

/** Signals from the app, and answers from forms and cards, are not the member's own words. */
const isSpoken = ({ text, custom }: Asking) => !text.startsWith('/') && !custom;

export function converse(asking: Asking, conversation: string): Answer {
  if (isSpoken(asking)) note(asking, conversation, [{ type: 'text', val: asking.text, from: 'member' }]);
  const answer = answerTo(asking);
  note(asking, conversation, answer);
  return answer;
}
