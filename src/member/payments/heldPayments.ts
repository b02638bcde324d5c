import { digest } from '@/native/storage/digest';
import { readItem, removeItems, storeItem } from '@/native/storage/userDefaults';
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
  /** When the payment left. */
  sentAt?: number;
  /** The places of all that hold this key. */
  places: readonly string[];
}

/** Milliseconds that a payment may take to arrive. */
const LONGEST_WAY = 5 * 60_000;

const isOnItsWay = ({ state, sentAt = 0 }: HeldKey) =>
  state === 'sent' || (state === 'missing' && Date.now() - sentAt < LONGEST_WAY);

/**
 * Where the device keeps the key of a bill. The place doesn't tell whoever looks there later which bill it was. Browsers
 * without a safe connection can't hide it.
 */
const placesOf = (bills: readonly string[]) =>
  Promise.all(
    bills.map(async bill => {
      const hidden = await digest(bill).catch(() => bill);
      return `payment ${hidden}`;
    }),
  );

async function readOne(place: string): Promise<HeldKey | undefined> {
  const text = await readItem(place).catch(() => '');
  return text.startsWith('{') ? JSON.parse(text) : undefined;
}

const readAll = async (places: readonly string[]) =>
  (await Promise.all(places.map(readOne))).flatMap(one => one ?? []);

/** The bills that are paid together, with one key. */
export const billsOf = (plans: readonly PlanDetail[]) =>
  [...new Set(plans.map(({ invoiceId, contractId }) => invoiceId || contractId))].sort();

/** The key to pay these bills with, if there is one, and those with which a payment has left before. */
export async function readKeys(bills: readonly string[]) {
  const places = await placesOf(bills);
  const held = await readAll(places);
  const sent = held.filter(({ state }) => state !== 'new');
  // A key that was never used for these bills alone would tell of a payment of others.
  const fresh = held.find(one => one.state === 'new' && one.places.join() === [...places].sort().join());
  return {
    key: (sent[0] ?? fresh)?.key,
    /** Nothing has left with it yet. */
    isNew: !sent.length && fresh !== undefined,
    sent: [...new Set(sent.map(({ key }) => key))],
    onTheirWay: sent.filter(isOnItsWay).map(({ key }) => key),
  };
}

/** These places, and those that hold this key with them. */
async function withOthers(places: readonly string[], key: string) {
  const held = await readAll(places);
  return [...new Set([...places, ...held.flatMap(one => (one.key === key ? one.places : []))])].sort();
}

export async function keepKey(bills: readonly string[], { key, state }: Pick<HeldKey, 'key' | 'state'>) {
  const places = await withOthers(await placesOf(bills), key);
  const earlier = (await readAll(places)).find(one => one.key === key);
  const sentAt = state === 'sent' ? Date.now() : earlier?.sentAt;
  const text = JSON.stringify({ key, state, sentAt, places } satisfies HeldKey);
  // A device that keeps nothing costs the member only this second safeguard.
  await Promise.all(places.map(place => storeItem(text, place).catch(() => {})));
}

/** The key is used up, also for bills that were to be paid with it and were not. Without `only`, all their keys are. */
export async function dropKeys(bills: readonly string[], only?: string) {
  const places = await placesOf(bills);
  const keys = (await readAll(places)).flatMap(({ key }) => (only && key !== only ? [] : key));
  const others = (await Promise.all(keys.map(key => withOthers(places, key)))).flat();
  const theirs = await Promise.all(others.map(readOne));
  const held = others.filter((_place, position) => keys.includes(theirs[position]?.key ?? ''));
  await removeItems(held).catch(() => {});
}

const conversations = new Set<Promise<unknown>>();

/** In a conversation the assistant holds the key, and whoever asks it may be paying. */
export function holdUntil<Answer>(answered: Promise<Answer>): Promise<Answer> {
  conversations.add(answered);
  return answered.finally(() => conversations.delete(answered));
}

export const isHeldByAssistant = () => conversations.size > 0;

/**
 * The contracts with a payment whose end nobody has seen, nor does it stand in a list of the plan's. Until it is known,
 * nobody should be asked to pay them.
 */
export async function unsettledOf(
  plans: readonly PlanDetail[],
  listed: readonly { idempotencyKey?: string }[] | null = null,
): Promise<string[]> {
  if (isHeldByAssistant()) return plans.map(({ contractId }) => contractId);
  const isListed = (key: string) => listed?.some(({ idempotencyKey }) => idempotencyKey === key);
  const keys = await Promise.all(plans.map(plan => readKeys(billsOf([plan]))));
  return plans
    .filter((_plan, place) => keys[place]?.onTheirWay.some(key => !isListed(key)))
    .map(({ contractId }) => contractId);
}
