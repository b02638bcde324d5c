import type { Call } from './call';
import type { Outcome, SendOptions } from './flowMiddleware';
import type { OpenWrite } from './openWrites';

export type RunWith = (options?: SendOptions) => Promise<Outcome | undefined>;

const mayHaveDone = (outcome: Outcome | undefined) =>
  outcome?.ended !== 'refused' && (outcome?.ended !== 'failed' || outcome.isUnanswered);

/** For as long as nobody knows how a write ended, the same one is sent under its first number. */
async function underItsNumber(write: OpenWrite, run: RunWith, number?: string): Promise<Outcome | undefined> {
  const options = await write.number(number);
  const outcome = await run(options);
  const isDone = !outcome || outcome.ended === 'succeeded';
  if (mayHaveDone(outcome)) await write.settleOthers();
  if (isDone || !mayHaveDone(outcome)) await write.settle();
  else await write.keep(options.transactionId);
  return outcome?.ended === 'succeeded' ? { ...outcome, isRepeated: options.isRepeated } : outcome;
}

/** After it, what was added before may be changed or gone: the same again is then another one. */
async function settlingOthers(write: OpenWrite, run: RunWith) {
  const outcome = await run();
  if (mayHaveDone(outcome)) await write.settleSlice();
  return outcome;
}

/** What sending a write means for the numbers under which others may leave again. */
export const writeFlows: Readonly<Record<NonNullable<Call['writes']>, typeof underItsNumber>> = {
  adds: underItsNumber,
  sets: settlingOthers,
};
