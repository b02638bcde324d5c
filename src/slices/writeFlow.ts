import type { Call } from './call';
import type { Outcome, SendOptions } from './flowMiddleware';
import type { OpenWrite } from './openWrites';

export type RunWith = (options?: SendOptions) => Promise<Outcome | undefined>;

const mayHaveDone = (outcome: Outcome | undefined) =>
  outcome?.ended !== 'refused' && (outcome?.ended !== 'failed' || outcome.isUnanswered);

/** While the outcome of a write is unknown, an identical one is sent under the first one's transaction id. */
async function underItsNumber(write: OpenWrite, run: RunWith, number?: string): Promise<Outcome | undefined> {
  const { sent, ...repeated } = await write.begin(number);
  const outcome = await run({ transactionId: sent.number, ...repeated });
  const isDone = !outcome || outcome.ended === 'succeeded';
  if (mayHaveDone(outcome)) await write.settleOthers();
  if (isDone || !mayHaveDone(outcome)) await write.settle();
  else await write.keep(sent);
  return outcome?.ended === 'succeeded' && repeated.isRepeated ? { ...outcome, repeats: sent } : outcome;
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
