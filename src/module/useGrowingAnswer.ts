import { useKeptState } from '@/navigation/useModule';
import type { Calls, Slice } from '@/slices/makeSlice';
import { type QuestionOf, type Read, useAnswer } from './useAnswer';

/** How many rows a list shows at first, and how many more each time. */
const STEP = 10;

/**
 * A list that grows by "view more". Each answer covers the whole list from its start, and one step more than is shown.
 * What is here stays while more comes, and when the member comes back. `about` tells one list from another.
 */
export function useGrowingAnswer<C extends Calls, const Q extends Read & C[keyof C]>(
  slice: Pick<Slice<object, C>, 'name' | 'calls' | 'read' | 'typeOf'>,
  call: Q,
  about: string,
  questionTo: (end: number) => QuestionOf<Q>,
) {
  const [grown, setGrown] = useKeptState(`grown ${call.request}`, { about, shown: STEP });
  const shown = grown.about === about ? grown.shown : STEP;
  const lastOf = (rows: number) => rows + STEP - 1;
  const newest = useAnswer(slice, call, questionTo(lastOf(shown)));
  const before = useAnswer(slice, call, questionTo(lastOf(Math.max(STEP, shown - STEP))));
  const answer = newest.answer ?? before.answer;
  return {
    state: answer ? ('shown' as const) : newest.state,
    answer,
    retry: newest.retry,
    /** What has become of the rows that the member asked for last. */
    asked: newest.state,
    shown,
    /** Nothing is added to rows that are missing: they are asked for again. */
    grow: (rows: number) => (newest.state === 'failed' ? newest.retry() : setGrown({ about, shown: rows })),
  };
}
