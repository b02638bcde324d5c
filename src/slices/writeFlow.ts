import type { Call } from './call';
import type { Outcome, SendOptions } from './flowMiddleware';
import type { OpenWrite } from './openWrites';

export type RunWith = (options?: SendOptions) => Promise<Outcome | undefined>;

const mayHaveDone = (outcome: Outcome | undefined) =>
  outcome?.ended !== 'refused' && (outcome?.ended !== 'failed' || outcome.isUnanswered);

/** While the outcome of a write is unknown, an identical one is sent under the first one's transaction id. */
async function underItsNumber(
  write: OpenWrite,
  run: RunWith,
  { transactionId, isListed }: SendOptions = {},
): Promise<Outcome | undefined> {
  const isNew = isListed && (await write.isMissing(isListed));
  if (isNew) await write.settle();
  const options = await write.number(isNew ? undefined : transactionId);
  const outcome = await run(options);
  const isDone = !outcome || outcome.ended === 'succeeded';
  if (mayHaveDone(outcome)) await write.settleOthers();
  // The plan repeats its answer to an earlier try, whose result may be gone by now. Only its list is certain.
  const isDoubtful = isDone && options.isRepeated && isListed && !(await isListed());
  if (isDoubtful || (mayHaveDone(outcome) && !isDone)) await write.keep(options.transactionId);
  else await write.settle();
  return isDoubtful ? { ended: 'failed', failure: undefined, isUnanswered: true } : outcome;
}

/** It may have changed or removed what was added before, so repeating an earlier write counts as new. */
async function settlingOthers(write: OpenWrite, run: RunWith) {
  const outcome = await run();
  if (mayHaveDone(outcome)) await write.settleSlice();
  return outcome;
}

/** What each kind of write does to the stored transaction ids of the others. */
export const writeFlows: Readonly<Record<NonNullable<Call['writes']>, typeof underItsNumber>> = {
  adds: underItsNumber,
  sets: settlingOthers,
};
