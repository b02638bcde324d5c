import type { Creator } from './actions';
import { flow, type Outcome } from './flowMiddleware';

/** A list that grows: the same call as for a new list, but what is shown stays meanwhile. */
export const growsBy = <Question>(more: Creator<Question>, list: Creator<Question>) =>
  flow(more, async (question, { dispatch }) => dispatch(list(question)) as Promise<Outcome>);
