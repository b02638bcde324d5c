import type { Call } from './call';
import type { Outcome, SendOptions } from './flowMiddleware';
import type { OpenWrite } from './openWrites';

export type RunWith = (options?: SendOptions) => Promise<Outcome | undefined>;

type WriteFlow = (write: OpenWrite, run: RunWith, options?: SendOptions) => Promise<Outcome | undefined>;

const mayHaveDone = (outcome: Outcome | undefined) =>
  outcome?.ended !== 'refused' && (outcome?.ended !== 'failed' || outcome.isUnanswered);

/** A refused repeat says nothing about the first try, with which it may even conflict. */
const endOf = (outcome: Outcome | undefined, isRepeated = false): Outcome | undefined =>
  isRepeated && outcome?.ended === 'failed' ? { ...outcome, isUnanswered: true } : outcome;

/** While the outcome of a write is unknown, an identical one is sent under the first one's transaction id. */
const underItsNumber: WriteFlow = async (write, run, options = {}) => {
  const { transactionId, isListed } = options;
  const isNew = isListed && (await write.isMissing(isListed));
  if (isNew) await write.settle();
  const number = await write.number(isNew ? undefined : transactionId);
  const isRepeated = number.isRepeated || (options.isRepeated && !isNew);
  const outcome = endOf(await run(number), isRepeated);
  const isDone = !outcome || outcome.ended === 'succeeded';
  if (mayHaveDone(outcome)) await write.settleOthers();
  // The plan repeats its answer to an earlier try, whose result may be gone by now. Only its list is certain.
  const isDoubtful = isDone && isRepeated && isListed && !(await isListed());
  if (isDoubtful || (mayHaveDone(outcome) && !isDone)) await write.keep(number.transactionId);
  else await write.settle();
  return isDoubtful ? { ended: 'failed', failure: undefined, isUnanswered: true } : outcome;
};

/** It may have changed or removed what was added before, so repeating an earlier write counts as new. */
const settlingOthers: WriteFlow = async (write, run, { isRepeated } = {}) => {
  const outcome = endOf(await run(), isRepeated);
  if (mayHaveDone(outcome)) await write.settleSlice();
  return outcome;
};

/** What each kind of write does to the stored transaction ids of the others. */
export const writeFlows: Readonly<Record<NonNullable<Call['writes']>, WriteFlow>> = {
  adds: underItsNumber,
  sets: settlingOthers,
};
