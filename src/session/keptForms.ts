import { readDated, storeUntil } from '@/native/storage/datedItems';
import { randomUUID } from '@/native/storage/digest';
import {
  dropKey,
  hideName,
  isOpenFor,
  keyInHand,
  openForMember,
  sealForMember,
} from '@/native/storage/memberSeal';
import { forgetSealKey, openSeal, seal } from '@/native/storage/seal';
import { readSecret, storeSecret } from '@/native/storage/secureStore';
import { readItems, removeItems } from '@/native/storage/userDefaults';
import { savedFor } from './savedFor';
import { whoIsSignedIn } from './whoIsSignedIn';

/** Each tab of a browser stores its forms under a key of its own. */
const PLACE = 'keptForm.';
const OWN_PLACE = 'keptFormsPlace';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;
/** The device on which somebody opens an account is often a shared one. */
const BEFORE_SIGN_IN = 15 * MINUTE;
/** In milliseconds: how long typing has to pause before the form is stored. */
const REST = 400;

interface Kept {
  until: number;
  form: unknown;
}

/** By owner, then by name. What was written before a sign-in belongs to nobody yet. */
const owners = new Map<string, Map<string, Kept>>();
const NOBODY = '';
const formsOf = (owner: string) => {
  const forms = owners.get(owner) ?? new Map<string, Kept>();
  owners.set(owner, forms);
  return forms;
};
/** A member's forms can be opened while they are signed in, nobody's at any time. */
const canOpen = (owner: string) => owner === NOBODY || isOpenFor(owner);

/** The key with which the device was read last: with another key, more can be opened. */
let readWith: object | null | undefined = null;
const isRead = () => readWith === keyInHand();

/** Runs one step at a time, so that an older form never replaces a newer one. */
let last: Promise<unknown> = Promise.resolve();
function inTurn(step: () => Promise<unknown>) {
  last = last.then(step).catch(() => {});
  return last;
}

async function takePlace() {
  const place = `${PLACE}${randomUUID()}`;
  await storeSecret(OWN_PLACE, place);
  return place;
}

/** Each owner's forms are sealed separately, so that nobody opens another's or finds out whose they are. */
const placeOf = async (tab: string, owner: string) =>
  `${tab}.${owner === NOBODY ? 'nobody' : await hideName(owner)}`;

async function readDevice() {
  const own = await readSecret(OWN_PLACE);
  for (const [place, sealed] of await readDated(PLACE)) {
    if (!own || !place.startsWith(own)) continue;
    const [owner, known]: [string, [string, Kept][]] = await openForMember(sealed)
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

/** Reads this tab's forms from the device into memory. */
const readAll = async () => {
  if (!isRead()) await inTurn(readOnce);
};

let isAwaited = false;
function write() {
  if (isAwaited) return last;
  isAwaited = true;
  return inTurn(async () => {
    isAwaited = false;
    await readOnce();
    const place = (await readSecret(OWN_PLACE)) || (await takePlace());
    for (const [owner, forms] of owners) {
      if (!canOpen(owner)) continue;
      const until = Math.max(0, ...[...forms.values()].map(kept => kept.until));
      const own = await placeOf(place, owner);
      const sealFor = owner === NOBODY ? seal : sealForMember;
      if (until) await storeUntil(until, await sealFor(JSON.stringify([owner, [...forms]])), own);
      else await removeItems([own]);
    }
  });
}

/** Deletes what was written before a sign-in once a member is known. Members' own forms wait for them. */
function formOf(owner: string, name: string): unknown {
  let isGone = false;
  for (const [other, forms] of owners)
    for (const [old, { until }] of forms)
      if (Date.now() >= until || (other === NOBODY && owner !== NOBODY)) isGone = forms.delete(old);
  if (isGone) void write();
  return formsOf(owner).get(name)?.form ?? null;
}

function put(name: string, form: unknown, owner: string, time: number) {
  const isOpen = canOpen(owner);
  if (form && !isOpen) return;
  // Until the device has been read it may hold an older form, which an empty entry overrides.
  if (form || !isRead() || !isOpen) formsOf(owner).set(name, { until: Date.now() + time, form });
  else formsOf(owner).delete(name);
}

const lastMember = (root: object) => savedFor.read(root).partyId ?? NOBODY;

/**
 * Stores what a member has typed on the device, sealed, for a day or longer, even if the session ends by
 * itself. Null deletes it.
 */
export async function keepForm(
  name: string,
  form: object | null | undefined,
  root: object,
  days = 1,
): Promise<undefined> {
  put(name, form, lastMember(root), days * DAY);
  await write();
}

export async function readForm(name: string, root: object): Promise<unknown> {
  await readAll();
  return formOf(lastMember(root), name);
}

let timer: ReturnType<typeof setTimeout> | undefined;
function writeAtRest() {
  clearTimeout(timer);
  timer = setTimeout(write, REST);
}

/** Forms in progress. They belong to whoever was signed in when the form opened, or to nobody. */
export function holdForms(root: object) {
  const owner = whoIsSignedIn(root) ?? NOBODY;
  return {
    /** Undefined until the device has been read. */
    recall: (name: string) => (isRead() ? formOf(owner, name) : undefined),
    read: readAll,
    hold(name: string, form: object | null) {
      if (!form && !formsOf(owner).has(name)) return;
      put(name, form, owner, owner === NOBODY ? BEFORE_SIGN_IN : DAY);
      writeAtRest();
    },
    forgetAll() {
      for (const name of [...formsOf(owner).keys()]) put(name, null, owner, 0);
      writeAtRest();
    },
  };
}

/**
 * A sign-out deletes the member's forms, and the key that opens them unless somebody else's are left in this
 * tab. Without `root`, everybody's are deleted. Other tabs look after their own.
 */
export function forgetForms(root?: object) {
  clearTimeout(timer);
  const left = root && [lastMember(root), NOBODY];
  const forget = () => {
    for (const owner of left ?? [...owners.keys()]) owners.delete(owner);
  };
  forget();
  return inTurn(async () => {
    forget();
    const tab = await readSecret(OWN_PLACE);
    if (!tab) return forgetSealKey();
    const theirs = await Promise.all(left?.filter(canOpen).map(owner => placeOf(tab, owner)) ?? []);
    const stored = [...(await readItems(tab)).keys()];
    await removeItems(left ? theirs : stored);
    if (left && stored.some(place => !theirs.includes(place))) return;
    await storeSecret(OWN_PLACE, '');
    await forgetSealKey();
  });
}

/** After a sign-out, nothing on this device can open the member's forms until they come back. */
export function lockForms() {
  clearTimeout(timer);
  const key = keyInHand();
  void write();
  return inTurn(async () => {
    dropKey(key);
    for (const owner of [...owners.keys()]) if (!canOpen(owner)) owners.delete(owner);
  });
}
