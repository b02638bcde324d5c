import type { ChatReplyItem } from '../../src/services/chat/reply';
import { day } from '../members/days';
import type { DemoMember } from '../members/members';

const TALK = [
  ['Is my doctor in the network?', 'Yes. *Dr. Nadia Brandt* is, and so is everybody in her practice.'],
  ['When is my premium due?', 'On the first of each month. We take it from your pension.'],
  ['What does an X-ray cost?', 'Nothing: your supplement pays what Medicare leaves.'],
] as const;

const QUESTIONS = 250;

/** Carl likes to talk: he has five hundred earlier messages. */
export function earlierTalk({ userId }: DemoMember): ChatReplyItem[] {
  if (userId !== 'carl') return [];
  return Array.from({ length: QUESTIONS }, (_, place) => {
    const [question, answer] = TALK[place % TALK.length] ?? TALK[0];
    const sentAt = `${day({ days: place - QUESTIONS })}T15:00:00Z`;
    return [
      { type: 'text' as const, val: question, from: 'member' as const, sentAt },
      { type: 'text' as const, val: answer, sentAt },
    ];
  }).flat();
}
