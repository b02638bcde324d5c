import { useEffect, useEffectEvent } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useKeptState } from '@/navigation/useModule';
import { creatorOf } from '@/slices/actions';
import type { Call, PayloadIn, ResultIn, StandardFailure } from '@/slices/call';
import type { Slice } from '@/slices/makeSlice';

/** A call that keeps its last question beside the answer. */
export type Read = Call & { keys: readonly [string, string, string, string] };

export interface Answered<Answer> {
  /** `refused`: the member may not see this person's data. */
  state: 'loading' | 'failed' | 'refused' | 'shown';
  answer: Answer | null;
  retry: () => void;
}

interface Rules {
  /** An answer that another screen has asked for is good enough. */
  takesHeld?: boolean;
}

/**
 * Asks when the screen opens and whenever its question changes, and gives the answer to this very question, never to an
 * older one. A screen that was only covered finds its answer where it was. Without a question nothing is asked yet.
 */
export function useAnswer<const C extends Read>(
  slice: Slice,
  call: C,
  question: PayloadIn<C> | undefined,
  { takesHeld = false }: Rules = {},
): Answered<ResultIn<C>> {
  const dispatch = useDispatch();
  const [sent, setSent] = useKeptState<string | undefined>(call.request, undefined);
  const { isFetching, answer, failure, asked } = useSelector((root: object) => {
    const state = slice.read(root);
    const [fetchingKey, answerKey, failureKey, questionKey] = call.keys;
    return {
      isFetching: state[fetchingKey],
      answer: state[answerKey],
      failure: state[failureKey] as StandardFailure | null,
      asked: state[questionKey],
    };
  }, shallowEqual);

  const wanted = JSON.stringify(question);
  const isOwn = wanted !== undefined && (takesHeld || sent === wanted) && JSON.stringify(asked) === wanted;
  const ask = () => {
    if (wanted === undefined) return;
    setSent(wanted);
    dispatch(creatorOf(slice.typeOf(call.request))(question));
  };
  const askUnlessAnswered = useEffectEvent(() => {
    if (!isOwn || failure) ask();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question is asked anew
  useEffect(() => askUnlessAnswered(), [wanted]);

  const failed = failure?.response.status === 451 ? 'refused' : 'failed';
  const state = !isOwn || isFetching ? 'loading' : failure ? failed : 'shown';
  return { state, answer: state === 'shown' ? answer : null, retry: ask };
}
