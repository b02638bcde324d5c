import { useSelector } from 'react-redux';
import { useAskAgain } from '@/components/page/useAskAgain';
import { useOldAnswer } from '@/components/page/useOldAnswer';
import type { Call, PayloadIn, ResultIn, StandardFailure } from '@/slices/call';
import type { Outcome } from '@/slices/flowMiddleware';
import type { Calls, Slice } from '@/slices/makeSlice';
import { originOf } from '@/slices/origins';
import { getRememberedAnswer } from '@/slices/remembered';
import { useAsked } from './useAsked';
import { useLastAnswer } from './useLastAnswer';

/** A call that keeps its last question beside the answer. */
export type Read = Call & { keys: readonly [string, string, string, string] };

/** Without a key for it, the answer stays with the page that asked: documents are large, and nobody else's. */
type PrivateRead = Call & { keys: readonly [string, null, string, string] };

export interface Answered<Answer> {
  /** `refused`: the member may not see this person's data. */
  state: 'loading' | 'failed' | 'refused' | 'shown';
  answer: Answer | null;
  retry: () => void;
}

/** Where there is nothing to choose, an empty record asks: without one, nothing is asked. */
export type QuestionOf<Q extends Call> = PayloadIn<Q> extends void ? object : PayloadIn<Q>;

interface Rules {
  /** An answer that another screen has asked for is good enough. */
  takesHeld?: boolean;
}

function stateAfter(outcome: Outcome) {
  if (outcome.ended === 'void' || outcome.ended === 'succeeded') return 'loading';
  const status = (outcome.failure as StandardFailure | undefined)?.response?.status;
  return outcome.ended === 'refused' || status === 451 ? 'refused' : 'failed';
}

/**
 * Asks when the screen opens, and again whenever its question changes. It gives the answer to this very question, however
 * many rows and pages ask others at the same time. A screen that was only covered finds its answer where it was. Without
 * a question nothing is asked yet. Where a newer answer doesn't come, the last one stays on show, and the page says so.
 */
export function useAnswer<C extends Calls, const Q extends (Read | PrivateRead) & C[keyof C]>(
  slice: Pick<Slice<object, C>, 'name' | 'calls' | 'read' | 'typeOf'>,
  call: Q,
  question: QuestionOf<Q> | undefined,
  rules: Rules = {},
): Answered<ResultIn<Q>> {
  const asked = useAsked(slice, { call, question, takesHeld: rules.takesHeld });
  const { end, request, requestQuietly } = asked;
  const remembered = useSelector((root: object) => getRememberedAnswer(root, slice, call, question));
  const hasFailed = end?.ended === 'failed' && stateAfter(end) === 'failed';
  useAskAgain(end ? (hasFailed ? 'failed' : 'shown') : 'loading', requestQuietly);
  const { answer: shownInstead, isLate } = useLastAnswer(slice, call, {
    question: JSON.stringify(question),
    state: hasFailed ? 'failed' : end ? 'settled' : 'waiting',
    takesHeld: asked.takesHeld,
  });
  useOldAnswer(
    // A newer one that is on its way needs no word: it would move the page for a moment.
    (shownInstead !== null && isLate) || asked.hasNoNewer,
    hasFailed ? requestQuietly : asked.askPlan,
    originOf(shownInstead ?? asked.answer)?.since,
  );

  const show = (answer: unknown) =>
    ({ state: 'shown', answer: answer as ResultIn<Q>, retry: request }) as const;
  if (shownInstead !== null) return show(shownInstead);
  // What the device remembers is on show until the back end has answered.
  if (!end && remembered !== null) return show(remembered);
  if (end?.ended === 'succeeded') return show(asked.answer);
  return { state: end ? stateAfter(end) : 'loading', answer: null, retry: request };
}
