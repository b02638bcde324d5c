import { appVersion } from '@/native/device/device';
import { inTime } from '@/native/inTime';
import { makeQueue } from '@/native/makeQueue';
import { hideName, openForMember, sealForMember } from '@/native/storage/memberSeal';
import { readItem, readItems, removeItems, storeItem } from '@/native/storage/userDefaults';
import { isCertainRefusal, NO_RIGHT, type ServiceResponse } from '@/services/response';
import type { Stay } from './call';
import type { Outcome } from './flowMiddleware';
import { hiddenName } from './openWrites';

interface Kept {
  data: unknown;
  since: number;
}

const SEALED = 'lastAnswer.';
const OPEN = 'lastWords.';
const PATIENCE = 5000;
/** In milliseconds. Storing an answer can wait until the page has been drawn. */
const REST = 2000;
/** In milliseconds. An unchanged answer isn't stored again sooner: pages needn't date it more exactly. */
const DATE_GOOD_FOR = 3_600_000;

/** One after the other, so that what is forgotten stays forgotten. The device may be full or locked. */
const inTurn = makeQueue();

let timesForgotten = 0;

/** Whoever signs out leaves nothing of their own. */
export function forgetLastAnswers() {
  timesForgotten += 1;
  return inTurn(async () => removeItems([...(await readItems(SEALED)).keys()]));
}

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
  const name = JSON.stringify([...question, appVersion]);
  const isSecret = whose !== null;
  const owner = whose?.();
  const findPlace = async () => {
    if (!isSecret) return `${OPEN}${name}`;
    if (owner === '') throw new Error('Nobody knows whose answer this is.');
    return `${SEALED}${await (owner === undefined ? hiddenName(root, name) : hideName(owner + name))}`;
  };
  const read = async (): Promise<Kept | undefined> => {
    const text = await readItem(await findPlace());
    return text ? JSON.parse(isSecret ? await openForMember(text) : text) : undefined;
  };
  /** Saves writing large texts that seldom change. They need no new date either, because no page shows it. */
  const isKept = async ({ data, since }: Kept) => {
    const kept = await read().catch(() => undefined);
    const isDated = kept && (!isSecret || since - kept.since < DATE_GOOD_FOR);
    return isDated && JSON.stringify(kept.data) === JSON.stringify(data);
  };
  const keep = (data: unknown) => {
    const since = Date.now();
    const before = timesForgotten;
    setTimeout(() => {
      void inTurn(async () => {
        if (await isKept({ data, since })) return;
        const text = JSON.stringify({ data, since } satisfies Kept);
        if (!isSecret) await storeItem(text, await findPlace());
        else if (before === timesForgotten) await storeItem(await sealForMember(text), await findPlace());
      });
    }, REST);
  };
  return {
    /** Settles the call with the last answer if none comes in time. A late one settles it again. */
    async unlessAnswered(
      answer: Promise<ServiceResponse>,
      settle: (response: ServiceResponse, since?: number) => Outcome,
    ) {
      const settleAnew = async () => {
        const response = await answer;
        const outcome = settle(response);
        if (outcome.ended === 'succeeded') keep(response.data);
        if (response.status === NO_RIGHT) void inTurn(async () => removeItems([await findPlace()]));
        return outcome;
      };
      const response = await inTime(answer, new Error('late'), patience).catch(() => undefined);
      const kept = response && !isOutage(response) ? undefined : await inTurn(read);
      if (!kept) return settleAnew();
      const outcome = settle({ ok: true, status: 200, data: kept.data }, kept.since);
      void answer.then(late => (isOutage(late) ? undefined : settleAnew()));
      return outcome;
    },
  };
}
