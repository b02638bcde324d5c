import { readItem, storeItem } from '@/native/userDefaults';

/**
 * The key under which bills are being paid. It outlives a reload and an ended session, and all tabs of a browser share
 * it: however many of them send the payment, the plan takes the money once. Bills that are paid together each hold the
 * same one, so that none of them is paid alone meanwhile.
 */
interface HeldKey {
  key: string;
  /** A payment with this key has left, and nobody has seen its answer yet. */
  isSent: boolean;
}

const nameOf = (bill: string) => `payment of ${bill}`;

async function readOne(bill: string): Promise<HeldKey | undefined> {
  const text = await readItem(nameOf(bill)).catch(() => '');
  const [key, state] = text.split(' ');
  return key ? { key, isSent: state === 'sent' } : undefined;
}

/** The key to pay these bills with, if there is one, and those whose payments were never answered. */
export async function readKeys(bills: readonly string[]) {
  const held = (await Promise.all(bills.map(readOne))).flatMap(one => one ?? []);
  const sent = [...new Set(held.filter(({ isSent }) => isSent).map(({ key }) => key))];
  return { key: sent[0] ?? held[0]?.key, sent };
}

/** A device that keeps nothing costs the member only this second safeguard. */
const store = async (bills: readonly string[], text: string) => {
  await Promise.all(bills.map(bill => storeItem(text, nameOf(bill)).catch(() => {})));
};

export const keepKey = (bills: readonly string[], { key, isSent }: HeldKey) =>
  store(bills, isSent ? `${key} sent` : key);
export const dropKey = (bills: readonly string[]) => store(bills, '');
