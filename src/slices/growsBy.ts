import type { Creator } from './actions';
import { ask, flow } from './flowMiddleware';

/** Loads more of a list with the same call as a new list, but what is shown stays meanwhile. */
export const growsBy = <Question>(more: Creator<Question>, list: Creator<Question>) =>
  flow(more, (question, tools) => ask(tools, list(question)));
