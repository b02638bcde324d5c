import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { composeCalls } from '../calls/composeCalls';
import { messages } from '../state';

/** These were already requested when the message centre opened. */
const HELD = { takesHeld: true };

/**
 * The topics and plans to choose from. Without them no message can be written, so they are loaded again if necessary.
 */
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
