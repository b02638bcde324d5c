import { makeQueue } from '@/native/makeQueue';
import { ifClosed, ownTab, tellsWhenClosed } from '@/native/page/closedTabs';
import { readDated, storeUntil } from '@/native/storage/datedItems';
import { hideName, isKeyLasting, keyInHand, openForMember, sealForMember } from '@/native/storage/memberSeal';
import { forgetSealKey, openSeal, seal } from '@/native/storage/seal';
import { readItems, removeItems } from '@/native/storage/userDefaults';
import { canOpen, formsOf, type Kept, NOBODY, owners } from './heldForms';

const PLACE = 'keptForm.';
/** In milliseconds: how long typing has to pause before the form is stored. */
const REST = 400;
/** In milliseconds, between two looks for expired forms. */
const MINUTE = 60_000;

type Forms = readonly [name: string, Kept][];
type Stored = [owner: string, Forms];

/** Runs one step at a time, so that an older form never replaces a newer one. */
export const inTurn = makeQueue();

/** Each tab of a browser stores its own forms. */
const placeOfTab = async () => `${PLACE}${await ownTab()}.`;
const tabOf = (place: string) => place.slice(PLACE.length, place.lastIndexOf('.'));

/** Each owner's forms are sealed separately, so that nobody opens another's or finds out whose they are. */
const placeOf = async (owner: string) =>
  `${await placeOfTab()}${owner === NOBODY ? 'nobody' : await hideName(owner)}`;

async function storeAt(place: string, owner: string, forms: Forms) {
  const until = Math.max(0, ...forms.map(([, kept]) => kept.until));
  const sealFor = owner === NOBODY ? seal : sealForMember;
  const stored: Stored = [owner, forms];
  if (until) await storeUntil(until, await sealFor(JSON.stringify(stored)), place);
  else await removeItems([place]);
}

async function storeAll() {
  for (const [owner, forms] of owners)
    if (canOpen(owner)) await storeAt(await placeOf(owner), owner, [...forms]);
}

/** The key with which the device was read last: with another key, more can be opened. */
let readWith: object | null | undefined = null;
export const isRead = () => readWith === keyInHand();

async function readDevice() {
  const own = await placeOfTab();
  for (const [place, sealed] of await readDated(PLACE)) {
    if (!place.startsWith(own)) continue;
    const [owner, known]: Stored = await openForMember(sealed)
      .catch(() => openSeal(sealed))
      .then(JSON.parse, () => [NOBODY, []]);
    owners.set(owner, new Map([...known, ...formsOf(owner)]));
  }
}

async function readOnce() {
  const key = keyInHand();
  if (readWith === key) return;
  await readDevice().catch(() => {});
  readWith = key;
}

/** Passes on what the same member has left in closed tabs. Only what `take` returns stays there. */
async function takeLeft(take: (...left: Stored) => Promise<Forms>) {
  if (!keyInHand()) return;
  for (const place of (await readDated(PLACE)).keys())
    await ifClosed(tabOf(place), async () => {
      const sealed = (await readDated(place)).get(place);
      if (!sealed) return;
      const [owner, forms]: Stored = JSON.parse(await openForMember(sealed));
      await storeAt(place, owner, await take(owner, forms));
    }).catch(() => {});
}

/** If this tab has such a form too, as another letter, the closed tab's waits until that is sent or discarded. */
const takeOver = () =>
  takeLeft(async (owner, left) => {
    const forms = formsOf(owner);
    const waiting = left.filter(([name]) => forms.get(name)?.form);
    for (const entry of left) if (!waiting.includes(entry)) forms.set(...entry);
    await storeAll();
    return waiting;
  });

/** Reads this tab's forms from the device into memory, and those of tabs that were closed since. */
export const readAll = () =>
  inTurn(async () => {
    await readOnce();
    await takeOver();
  });

/** Deletes expired forms now and from now on, even if nobody ever opens them again. Returns how to stop it. */
export function dropExpiredForms() {
  const drop = () => void inTurn(() => readDated(PLACE));
  drop();
  const timer = setInterval(drop, MINUTE);
  return () => clearInterval(timer);
}

let hasFailed = false;
/** Whether all forms will be found again if this tab is closed now, except for what was typed in the last moment. */
export const isAllStored = () => tellsWhenClosed && isKeyLasting() && !hasFailed;

let timer: ReturnType<typeof setTimeout> | undefined;
let nextWrite: Promise<unknown> | undefined;

export function write() {
  clearTimeout(timer);
  nextWrite ??= inTurn(async () => {
    nextWrite = undefined;
    await readOnce();
    hasFailed = await storeAll().then(
      () => false,
      () => true,
    );
  });
  return nextWrite;
}

export function writeAtRest() {
  clearTimeout(timer);
  timer = setTimeout(write, REST);
}

/** Deletes these members' forms, or else everybody's, and the key that opens them unless others' are left here. */
export async function removeStored(left?: readonly string[]) {
  const theirs = await Promise.all(left?.filter(canOpen).map(placeOf) ?? []);
  const stored = [...(await readItems(await placeOfTab())).keys()];
  await removeItems(left ? theirs : stored);
  if (left) await takeLeft(async () => []);
  if (!left || stored.every(place => theirs.includes(place))) await forgetSealKey();
}
