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
}

const nameOf = (bill: string) => `payment of ${bill}`;

async function readOne(bill: string): Promise<HeldKey | undefined> {
  const text = await readItem(nameOf(bill)).catch(() => '');
  const [key, state = 'new'] = text.split(' ');
  return key ? { key, state: state as HeldKey['state'] } : undefined;
}

/** The bills that are paid together, with one key. */
export const billsOf = (plans: readonly PlanDetail[]) =>
  [...new Set(plans.map(({ invoiceId, contractId }) => invoiceId || contractId))].sort();

/** The key to pay these bills with, if there is one, and those with which a payment has left before. */
export async function readKeys(bills: readonly string[]) {
  const held = (await Promise.all(bills.map(readOne))).flatMap(one => one ?? []);
  const sent = held.filter(({ state }) => state !== 'new');
  return {
    key: (sent[0] ?? held[0])?.key,
    sent: [...new Set(sent.map(({ key }) => key))],
    isUnsettled: sent.some(({ state }) => state === 'sent'),
  };
}

/** A device that keeps nothing costs the member only this second safeguard. */
const store = async (bills: readonly string[], text: string) => {
  await Promise.all(bills.map(bill => storeItem(text, nameOf(bill)).catch(() => {})));
};

export const keepKey = (bills: readonly string[], { key, state }: HeldKey) => store(bills, `${key} ${state}`);
export const dropKey = (bills: readonly string[]) => store(bills, '');

/** The contracts with a payment whose end nobody has seen. Until it is known, nobody should be asked to pay them. */
export async function unsettledOf(plans: readonly PlanDetail[]): Promise<string[]> {
  const states = await Promise.all(plans.map(plan => readKeys(billsOf([plan]))));
  return plans.filter((_plan, place) => states[place]?.isUnsettled).map(({ contractId }) => contractId);
}
