import { readItem, storeItem } from '@/native/userDefaults';

/**
 * The key under which a bill is being paid. It outlives a reload and an ended session, and all tabs of a browser share
 * it: however many of them send the payment, the plan takes the money once.
 */
interface HeldKey {
  key: string;
  /** A payment with this key has left, and nobody has seen its answer yet. */
  isSent: boolean;
}

const nameOf = (bill: string) => `payment of ${bill}`;

export async function readKey(bill: string): Promise<HeldKey | undefined> {
  const text = await readItem(nameOf(bill)).catch(() => '');
  const [key, state] = text.split(' ');
  return key ? { key, isSent: state === 'sent' } : undefined;
}

/** A device that keeps nothing costs the member only this second safeguard. */
const store = (bill: string, text: string) => storeItem(text, nameOf(bill)).catch(() => {});

export const keepKey = (bill: string, { key, isSent }: HeldKey) => store(bill, isSent ? `${key} sent` : key);
export const dropKey = (bill: string) => store(bill, '');
