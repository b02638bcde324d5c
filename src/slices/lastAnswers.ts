import { inTime } from '@/native/inTime';
import { hideName } from '@/native/storage/memberSeal';
import { isCertainRefusal, NO_RIGHT, type ServiceResponse } from '@/services/response';
import type { Stay } from './call';
import { memoryAt, watchForgotten } from './deviceMemory';
import type { Outcome } from './flowMiddleware';
import { hiddenName } from './openWrites';

interface Kept {
  data: unknown;
  since: number;
}

const PATIENCE = 5000;
/** In milliseconds. Storing an answer can wait until the page has been drawn. */
const REST = 2000;
/** In milliseconds. An unchanged answer isn't stored again sooner: pages needn't date it more exactly. */
const DATE_GOOD_FOR = 3_600_000;

/** Nothing was refused: the back end, or something on the way to it, is out of order. */
const isOutage = ({ ok, status }: ServiceResponse) => !ok && !isCertainRefusal(status);

/**
 * Uses the last good answer to a request when a new one doesn't come, so that no single failing back end
 * keeps members from their plan.
 */
export function lastAnswer(
  { whose, patience = PATIENCE }: Stay,
  question: [type: string, payload: unknown],
  root: object,
) {
  const name = JSON.stringify(question);
  const owner = whose?.();
  const findName = async () => {
    if (owner === '') throw new Error('Nobody knows whose answer this is.');
    return owner === undefined ? hiddenName(root, name) : hideName(owner + name);
  };
  const memory =
    whose === null ? memoryAt<Kept>(async () => name, { isSecret: false }) : memoryAt<Kept>(findName);
  const keep = (data: unknown) => {
    const since = Date.now();
    const isForgotten = watchForgotten();
    setTimeout(async () => {
      const old = await memory.read();
      const isDated = old && since - old.since < DATE_GOOD_FOR;
      if (isForgotten() || (isDated && JSON.stringify(old.data) === JSON.stringify(data))) return;
      await memory.write({ data, since });
    }, REST);
  };
  return {
    /** Stores an answer on the device, soon. */
    keep,
    /** Settles the call with the last answer if none comes in time. A late one settles it again. */
    async unlessAnswered(
      answer: Promise<ServiceResponse>,
      settle: (response: ServiceResponse, since?: number) => Outcome,
    ) {
      const settleAnew = async () => {
        const response = await answer;
        const outcome = settle(response);
        if (outcome.ended === 'succeeded') keep(response.data);
        if (response.status === NO_RIGHT) void memory.remove();
        return outcome;
      };
      const response = await inTime(answer, new Error('late'), patience).catch(() => undefined);
      const kept = response && !isOutage(response) ? undefined : await memory.read();
      if (!kept) return settleAnew();
      const outcome = settle({ ok: true, status: 200, data: kept.data }, kept.since);
      void answer.then(late => (isOutage(late) ? undefined : settleAnew()));
      return outcome;
    },
  };
}
