import { useKeptState } from '@/navigation/useModule';
import type { Calls, Slice } from '@/slices/makeSlice';
import { type QuestionOf, type Read, useAnswer } from './useAnswer';

/** How many rows a list shows at first, and how many each "view more" adds. */
const STEP = 10;

/**
 * A list with "view more". Each request covers the whole list from its start, plus one step more than is
 * shown. Rows stay while more are loading, and when the member returns. `about` identifies the list.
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
    /** The state of the rows that the member asked for last. */
    asked: newest.state,
    shown,
    /** If the last rows failed to load, they are requested again instead of adding more. */
    grow: (rows: number) => (newest.state === 'failed' ? newest.retry() : setGrown({ about, shown: rows })),
  };
}
