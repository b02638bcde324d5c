import { useSelector } from 'react-redux';
import { useAskAgain } from '@/components/page/useAskAgain';
import { useOldAnswer } from '@/components/page/useOldAnswer';
import type { Call, PayloadIn, ResultIn, StandardFailure } from '@/slices/call';
import type { Outcome } from '@/slices/flowMiddleware';
import type { Calls, Slice } from '@/slices/makeSlice';
import { getRememberedAnswer, originOf } from '@/slices/origins';
import { useAsked } from './useAsked';
import { useLastAnswer } from './useLastAnswer';

/** A call that stores its last question besides the answer. */
export type Read = Call & { keys: readonly [string, string, string, string] };

/** Without a key, only the page that asked gets the answer: documents are large, and nobody else's. */
type PrivateRead = Call & { keys: readonly [string, null, string, string] };

export interface Answered<Answer> {
  /** `refused`: the member may not see this person's data. */
  state: 'loading' | 'failed' | 'refused' | 'shown';
  answer: Answer | null;
  retry: () => void;
}

/** For calls without parameters, pass an empty object: without a question, nothing is sent. */
export type QuestionOf<Q extends Call> = PayloadIn<Q> extends void ? object : PayloadIn<Q>;

interface Rules {
  /** An answer that another screen has fetched is good enough. */
  takesHeld?: boolean;
}

function stateAfter(outcome: Outcome) {
  if (outcome.ended === 'void' || outcome.ended === 'succeeded') return 'loading';
  const status = (outcome.failure as StandardFailure | undefined)?.response?.status;
  return outcome.ended === 'refused' || status === 451 ? 'refused' : 'failed';
}

/**
 * Fetches an answer when the screen opens, and again when the question changes. It returns the answer to
 * exactly this question, even if other rows and pages send the same call. A covered screen finds its answer
 * again. Nothing is sent while `question` is undefined. Without a newer answer, the last one stays and the
 * page says so.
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
  const { answer: shownInstead, isOld } = useLastAnswer(slice, call, {
    question: JSON.stringify(question),
    state: hasFailed ? 'failed' : end ? 'settled' : 'waiting',
    takesHeld: asked.takesHeld,
  });
  useOldAnswer(
    // Not while a newer one is still loading: the message would only move the page for a moment.
    isOld || asked.hasNoNewer,
    hasFailed ? requestQuietly : asked.askPlan,
    originOf(shownInstead ?? asked.answer)?.since,
  );

  const show = (answer: unknown) =>
    ({ state: 'shown', answer: answer as ResultIn<Q>, retry: request }) as const;
  if (shownInstead !== null) return show(shownInstead);
  // What the device has stored is shown until the back end has answered.
  if (!end && remembered !== null) return show(remembered);
  if (end?.ended === 'succeeded') return show(asked.answer);
  return { state: end ? stateAfter(end) : 'loading', answer: null, retry: request };
}
