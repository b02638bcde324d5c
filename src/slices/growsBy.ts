import type { Creator } from './actions';
import { ask, flow } from './flowMiddleware';

/** A list that grows: the same call as for a new list, but what is shown stays meanwhile. */
export const growsBy = <Question>(more: Creator<Question>, list: Creator<Question>) =>
  flow(more, (question, tools) => ask(tools, list(question)));
