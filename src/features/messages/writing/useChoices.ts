import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { composeCalls } from '../calls/composeCalls';
import { messages } from '../state';

/** They were asked for when the message centre opened. */
const HELD = { takesHeld: true };

/** What a message can be about, and on which plan. Without either nobody can write one, so both are asked for again. */
export function useChoices() {
  const topics = useAnswer(messages, composeCalls.getMessageTopics, {}, HELD);
  const plans = useAnswer(messages, composeCalls.getPlanInfo, {}, HELD);
  const { activeContracts, inactiveContracts } = plans.answer?.data ?? {};
  const lists = [
    { ...topics, state: listState(topics.state, topics.answer?.data) },
    {
      ...plans,
      state: listState(plans.state, activeContracts?.length === 0 ? inactiveContracts : activeContracts),
    },
  ];
  const missing = lists.filter(({ state }) => state !== 'shown');
  const [first] = missing;
  return {
    state: first?.state === 'empty' ? 'failed' : (first?.state ?? 'shown'),
    retry() {
      for (const list of missing) list.retry();
    },
  } as const;
}
