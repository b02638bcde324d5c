import { digest } from '@/native/storage/digest';
import { readItem, removeItems, storeItem } from '@/native/storage/userDefaults';
import type { PlanDetail } from '@/services/member/payments';

/**
 * The idempotency key for paying certain bills. It survives a reload and the end of the session, and all tabs
 * of a browser share it: however often the payment is sent, the plan takes the money once. Bills that are
 * paid together all have the same key, so that none of them can be paid alone meanwhile.
 */
interface HeldKey {
  key: string;
  /**
   * `sent`: a payment with this key was sent, and its outcome is unknown. `missing`: the plan was asked and
   * had no such payment. It may still arrive, so the next try uses the same key.
   */
  state: 'new' | 'sent' | 'missing';
  /** When the payment was sent. */
  sentAt?: number;
  /** When the plan first confirmed it as scheduled, although its list didn't have it. */
  plannedAt?: number;
  /** When a scheduled payment was made at once instead. For some minutes, the list may still have its old day. */
  movedAt?: number;
  /** The storage keys of all bills with this key. */
  places: readonly string[];
}

/** In milliseconds: how long a payment may take to arrive, and then to appear in the plan's lists. */
const LONGEST_WAY = 5 * 60_000;

/** Not a time in the future either: the clock may have been wrong. */
export const isRecent = (time = 0) => Math.abs(Date.now() - time) < LONGEST_WAY;

const isOnItsWay = ({ state, sentAt }: HeldKey) =>
  state === 'sent' || (state === 'missing' && isRecent(sentAt));

/**
 * Where the device stores a bill's key. The bill is hashed, so that the next person can't tell which one it
 * was. Browsers can't do that without HTTPS.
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

/** The bills that are paid together, under one key. */
export const billsOf = (plans: readonly PlanDetail[]) =>
  [...new Set(plans.map(({ invoiceId, contractId }) => invoiceId || contractId))].sort();

/** The key for paying these bills, if there is one, and the keys of payments that were already sent. */
export async function readKeys(bills: readonly string[]) {
  const places = await placesOf(bills);
  const held = await readAll(places);
  const sent = held.filter(({ state }) => state !== 'new');
  // An unused key counts only if it was made for exactly these bills: else it belongs to another payment.
  const fresh = held.find(one => one.state === 'new' && one.places.join() === [...places].sort().join());
  return {
    key: (sent[0] ?? fresh)?.key,
    /** No payment was sent with it yet. */
    isNew: !sent.length && fresh !== undefined,
    /** When the payment with this key was sent. */
    sentAt: sent[0]?.sentAt,
    sent: [...new Set(sent.map(({ key }) => key))],
    onTheirWay: [...new Set(sent.filter(isOnItsWay).map(({ key }) => key))],
    /** Scheduled payments that may have been made since, whatever the list says. */
    moved: sent.filter(({ movedAt }) => isRecent(movedAt)).map(({ key }) => key),
  };
}

/** These storage keys, and those of all other bills with the same key. */
async function withOthers(places: readonly string[], key: string) {
  const held = await readAll(places);
  return [...new Set([...places, ...held.flatMap(one => (one.key === key ? one.places : []))])].sort();
}

export async function keepKey(bills: readonly string[], { key, state, ...times }: Omit<HeldKey, 'places'>) {
  const all = await withOthers(await placesOf(bills), key);
  const { sentAt, plannedAt, places: sent = all } = (await readAll(all)).find(one => one.key === key) ?? {};
  // Only those that were sent with it are missing: the others may have been sent with another key.
  const places = state === 'missing' ? sent : all;
  const now = { sentAt: state === 'sent' ? Date.now() : sentAt, plannedAt, ...times };
  const text = JSON.stringify({ key, state, ...now, places } satisfies HeldKey);
  // If the device can't store it, the member only loses this second safeguard.
  await Promise.all(places.map(place => storeItem(text, place).catch(() => {})));
}

/**
 * Whether a payment that the plan confirms as scheduled, but doesn't list, has been cancelled since. The list may only
 * be late, so this takes some minutes to find out.
 */
export async function isCalledOff(bills: readonly string[], key: string) {
  const held = (await readAll(await placesOf(bills))).find(one => one.key === key);
  if (held?.plannedAt) return !isRecent(held.plannedAt);
  await keepKey(bills, { key, state: 'sent', plannedAt: Date.now() });
  return false;
}

/**
 * Removes a used key from these bills. Without `only`, removes all their keys. Others that were sent together with them
 * keep it until their own outcome is known.
 */
export async function dropKeys(bills: readonly string[], only?: string) {
  const places = await placesOf(bills);
  const held = (await readAll(places)).filter(({ key }) => !only || key === only);
  const keys = held.map(({ key }) => key);
  const all = [...new Set([...places, ...held.flatMap(one => one.places)])];
  await Promise.all(
    all.map(async place => {
      const one = await readOne(place);
      if (!one || !keys.includes(one.key)) return;
      if (places.includes(place)) return removeItems([place]);
      const left = one.places.filter(other => !places.includes(other));
      await storeItem(JSON.stringify({ ...one, places: left }), place);
    }),
  ).catch(() => {});
}

const conversations = new Set<Promise<unknown>>();

/** While a conversation waits for an answer, the member may be paying there, with the assistant's own key. */
export function holdUntil<Answer>(answered: Promise<Answer>): Promise<Answer> {
  conversations.add(answered);
  return answered.finally(() => conversations.delete(answered));
}

export const isHeldByAssistant = () => conversations.size > 0;

/**
 * Contracts with a payment whose outcome is unknown, and which isn't in the plan's list either. Until it is
 * known, nobody should be asked to pay them.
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
