import { readItem, storeItem } from '@/native/userDefaults';
import type { PlanDetail } from '@/services/member/payments';

/**
 * The key under which bills are being paid. It outlives a reload and an ended session, and all tabs of a browser share
 * it: however many of them send the payment, the plan takes the money once. Bills that are paid together each hold the
 * same one, so that none of them is paid alone meanwhile.
 */
interface HeldKey {
  key: string;
  /**
   * `sent`: a payment with this key has left, and nobody has seen its end yet. `missing`: it was looked for, and the plan
   * had no such payment. It may still come, so the next try uses the same key.
   */
  state: 'new' | 'sent' | 'missing';
  /** All that hold this key. */
  bills: readonly string[];
}

const nameOf = (bill: string) => `payment of ${bill}`;

async function readOne(bill: string): Promise<HeldKey | undefined> {
  const text = await readItem(nameOf(bill)).catch(() => '');
  return text.startsWith('{') ? JSON.parse(text) : undefined;
}

const readAll = async (bills: readonly string[]) =>
  (await Promise.all(bills.map(readOne))).flatMap(one => one ?? []);

/** The bills that are paid together, with one key. */
export const billsOf = (plans: readonly PlanDetail[]) =>
  [...new Set(plans.map(({ invoiceId, contractId }) => invoiceId || contractId))].sort();

/** The key to pay these bills with, if there is one, and those with which a payment has left before. */
export async function readKeys(bills: readonly string[]) {
  const held = await readAll(bills);
  const sent = held.filter(({ state }) => state !== 'new');
  // A key that was never used for these bills alone would tell of a payment of others.
  const fresh = held.find(one => one.state === 'new' && one.bills.join() === bills.join());
  return {
    key: (sent[0] ?? fresh)?.key,
    sent: [...new Set(sent.map(({ key }) => key))],
    isUnsettled: sent.some(({ state }) => state === 'sent'),
  };
}

/** A device that keeps nothing costs the member only this second safeguard. */
const store = async (bills: readonly string[], text: string) => {
  await Promise.all(bills.map(bill => storeItem(text, nameOf(bill)).catch(() => {})));
};

/** These bills, and those that hold this key with them. */
async function withOthers(bills: readonly string[], key: string) {
  const held = await readAll(bills);
  return [...new Set([...bills, ...held.flatMap(one => (one.key === key ? one.bills : []))])].sort();
}

export async function keepKey(bills: readonly string[], held: Pick<HeldKey, 'key' | 'state'>) {
  await store(bills, JSON.stringify({ ...held, bills: await withOthers(bills, held.key) }));
}

/** The key is used up, also for bills that were to be paid with it and were not. */
export async function dropKeys(bills: readonly string[]) {
  const keys = (await readAll(bills)).map(({ key }) => key);
  const others = (await Promise.all(keys.map(key => withOthers(bills, key)))).flat();
  const theirs = await Promise.all(others.map(readOne));
  const held = others.filter((_bill, place) => keys.includes(theirs[place]?.key ?? ''));
  await store([...new Set([...bills, ...held])], '');
}

const conversations = new Set<Promise<unknown>>();

/** In a conversation the assistant holds the key, and whoever asks it may be paying. */
export function holdUntil<Answer>(answered: Promise<Answer>): Promise<Answer> {
  conversations.add(answered);
  return answered.finally(() => conversations.delete(answered));
}

export const isHeldByAssistant = () => conversations.size > 0;

/** The contracts with a payment whose end nobody has seen. Until it is known, nobody should be asked to pay them. */
export async function unsettledOf(plans: readonly PlanDetail[]): Promise<string[]> {
  if (isHeldByAssistant()) return plans.map(({ contractId }) => contractId);
  const states = await Promise.all(plans.map(plan => readKeys(billsOf([plan]))));
  return plans.filter((_plan, place) => states[place]?.isUnsettled).map(({ contractId }) => contractId);
}
