import type { UnknownAction } from 'redux';
import { hideName } from '@/native/storage/memberSeal';
import { readItem, readItems, removeItems, storeItem } from '@/native/storage/userDefaults';
import { getOnlyTransactionId } from '@/services/transaction';
import { resetMember } from './actions';
import { onSlice } from './registry';

const PLACE = 'openWrite.';
/** After this time, an identical write counts as a new one. */
const DAY = 24 * 60 * 60_000;

/** How long the plan's lists may still lack what has been written. */
const LATENESS = 5 * 60_000;

interface Open {
  number: string;
  /** When it was last sent. */
  sentAt: number;
}

let whoActs: (root: object) => string = () => '';

/** Identical content from another member, or for another plan, is a different write. */
export function writesBelongTo(owner: typeof whoActs) {
  whoActs = owner;
}

/** A name that only the same member with the same plan can find again. */
export const hiddenName = (root: object, what: string) => hideName(`${whoActs(root)} ${what}`);

/** The slice of each write, by the type of its request. */
const sliceOf = new Map<string, string>();
/** The writes that each list shows, by the type of the list's answer. */
const shownIn = new Map<string, Set<string>>();
/** The request that each list answered, by the same type: each conversation is a list of its own. */
const questionOf = new Map<string, (root: object) => unknown>();

onSlice(({ name, calls, typeOf, read }) => {
  for (const { request, writes, shownBy } of Object.values(calls)) {
    if (writes) sliceOf.set(typeOf(request), name);
    if (!shownBy) continue;
    const list = typeOf(shownBy);
    shownIn.set(list, new Set([...(shownIn.get(list) ?? []), typeOf(request)]));
    const question = Object.values(calls).find(({ success }) => success === shownBy)?.keys[3];
    if (question) questionOf.set(list, root => Reflect.get(read(root), question));
  }
});

/** Files can't be read synchronously, so their metadata tells them apart. */
const withFiles = (_name: string, value: unknown) =>
  value instanceof Blob
    ? [value.size, value.type, Reflect.get(value, 'name'), Reflect.get(value, 'lastModified')]
    : value;

/** Storage keys share a prefix for all writes of a slice, and a longer one for all writes of one kind. */
async function placesFor(root: object, { type, payload }: UnknownAction) {
  const parts = [sliceOf.get(type) ?? '', type, `${type} ${JSON.stringify([payload], withFiles)}`];
  const [slice, kind, words] = await Promise.all(parts.map(part => hiddenName(root, part)));
  return {
    slice: `${PLACE}${slice}.`,
    kind: `${PLACE}${slice}.${kind}.`,
    own: `${PLACE}${slice}.${kind}.${words}`,
  };
}

function openIn(text: string): Open | undefined {
  const open: Open | undefined = text ? JSON.parse(text) : undefined;
  return open && Date.now() - open.sentAt < DAY ? open : undefined;
}

async function dropOld() {
  const all = await readItems(PLACE);
  await removeItems([...all.keys()].filter(place => !openIn(all.get(place) ?? '')));
}

async function dropAll(beginning: string, except?: string) {
  const all = await readItems(beginning);
  await removeItems([...all.keys()].filter(place => place !== except));
}

/**
 * Remembers the transaction id under which a write was sent, so that sending it again can't do it twice. All
 * tabs share it, and it survives a sign-out. It is dropped once the plan has said how the write ended, a list
 * shows it, or a later write may have undone it. If it can't be stored, only this safeguard is lost.
 */
export function openWrite(root: object, write: UnknownAction) {
  const found = placesFor(root, write);
  // Before the sign-in a browser has no key to hide what is written, so it stores nothing.
  found.catch(() => {});
  const onDevice = <Value>(step: (places: Awaited<typeof found>) => Promise<Value>) =>
    found.then(step).catch(() => undefined);
  const keep = (number: string) =>
    onDevice(({ own }) => storeItem(JSON.stringify({ number, sentAt: Date.now() } satisfies Open), own));
  const settle = () => onDevice(({ own }) => removeItems([own]));
  return {
    /** The id of an earlier try whose outcome is unknown, or else this one. */
    number: async (transactionId = getOnlyTransactionId()) => {
      const known = await onDevice(async ({ own }) => openIn(await readItem(own)));
      await keep(known?.number ?? transactionId);
      if (known) return { transactionId: known.number, isRepeated: true };
      void dropOld().catch(() => {});
      return { transactionId };
    },
    /** Stores the id again if the outcome is unknown: another write may have removed it meanwhile. */
    keep,
    settle,
    /**
     * Checks an earlier try before the write is sent again. If the plan's list still lacks it after some minutes, it
     * never arrived or was undone, so this is a new write. Until then, the list may only be late.
     */
    isMissing: async (isListed: () => Promise<boolean | undefined>) => {
      const known = await onDevice(async ({ own }) => openIn(await readItem(own)));
      return known !== undefined && Date.now() - known.sentAt > LATENESS && (await isListed()) === false;
    },
    /** Repeating an earlier write of this kind counts as a new one from now on. */
    settleOthers: () => onDevice(({ kind, own }) => dropAll(kind, own)),
    /** This write may have undone what the slice's earlier ones added. */
    settleSlice: () => onDevice(({ slice }) => dropAll(slice)),
  };
}

/** Watches the lists: a changed one shows what was written, so the write's transaction id is dropped. */
export function watchLists() {
  const last = new Map<string, string>();
  const settle = (root: object, type: string) =>
    placesFor(root, { type })
      .then(({ kind }) => dropAll(kind))
      .catch(() => {});
  return (root: object, { type, payload }: UnknownAction) => {
    if (type === resetMember.type) last.clear();
    const writes = shownIn.get(type);
    if (!writes) return;
    const list = `${type} ${JSON.stringify(questionOf.get(type)?.(root))}`;
    const [before, now] = [last.get(list), JSON.stringify(payload)];
    last.set(list, now);
    if (before !== undefined && before !== now) for (const write of writes) void settle(root, write);
  };
}

export type OpenWrite = ReturnType<typeof openWrite>;
