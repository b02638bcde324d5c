import type { UnknownAction } from '@reduxjs/toolkit';
import { digest } from '@/native/digest';
import { readItem, readItems, removeItems, storeItem } from '@/native/userDefaults';
import { getOnlyTransactionId } from '@/services/transaction';

const PLACE = 'openWrite.';
/** After that, whoever writes the same means another one. */
const DAY = 24 * 60 * 60_000;

interface Open {
  number: string;
  sentAt: number;
}

let whoActs: (root: object) => string = () => '';

/** The same words of another member, or for another plan, are another write. */
export function writesBelongTo(owner: typeof whoActs) {
  whoActs = owner;
}

/** A name that only this member, with this plan, finds again. */
export const hiddenName = (root: object, what: string) => digest(`${whoActs(root)} ${what}`);

/** Files can't be read at once: what is known of them tells them apart. */
const withFiles = (_name: string, value: unknown) =>
  value instanceof Blob
    ? [value.size, value.type, Reflect.get(value, 'name'), Reflect.get(value, 'lastModified')]
    : value;

function openIn(text: string): Open | undefined {
  const open: Open | undefined = text ? JSON.parse(text) : undefined;
  return open && Date.now() - open.sentAt < DAY ? open : undefined;
}

async function dropOld() {
  const all = await readItems(PLACE);
  await removeItems([...all.keys()].filter(place => !openIn(all.get(place) ?? '')));
}

/**
 * A write that would be there twice if it were done twice. Until somebody has seen how it ended, the device keeps its
 * number: all tabs share it, and it outlives a sign-out. A device that keeps nothing costs only this safeguard.
 */
export function openWrite(root: object, { type, payload }: UnknownAction) {
  const found = hiddenName(root, `${type} ${JSON.stringify([payload], withFiles)}`).then(
    name => PLACE + name,
  );
  const onDevice = <Value>(step: (place: string) => Promise<Value>) =>
    found.then(step).catch(() => undefined);
  return {
    /** The number that it had before, else this one. */
    number: async (transactionId = getOnlyTransactionId()) => {
      const known = await onDevice(async place => openIn(await readItem(place)));
      if (known) return { transactionId: known.number, isRepeated: true };
      const open: Open = { number: transactionId, sentAt: Date.now() };
      await onDevice(place => storeItem(JSON.stringify(open), place));
      void dropOld().catch(() => {});
      return { transactionId };
    },
    settle: () => onDevice(place => removeItems([place])),
  };
}

export type OpenWrite = ReturnType<typeof openWrite>;
