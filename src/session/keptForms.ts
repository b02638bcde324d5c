import { makeQueue } from '@/native/makeQueue';
import { readDated, storeUntil } from '@/native/storage/datedItems';
import { digest } from '@/native/storage/digest';
import {
  dropKey,
  hideName,
  isKeyLasting,
  isOpenFor,
  keyInHand,
  openForMember,
  sealForMember,
} from '@/native/storage/memberSeal';
import { openSeal, seal } from '@/native/storage/seal';
import { readItems, removeItems } from '@/native/storage/userDefaults';
import { savedFor } from './savedFor';
import { whoIsSignedIn } from './whoIsSignedIn';

const PLACE = 'keptForm.';
const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;
/** The device on which somebody opens an account is often a shared one. */
const BEFORE_SIGN_IN = 15 * MINUTE;
/** In milliseconds: how long typing has to pause before the form is stored. */
const REST = 400;

/** What was written before a sign-in belongs to nobody yet. */
const NOBODY = '';

interface Kept {
  owner: string;
  name: string;
  until: number;
  form: unknown;
}

const keyOf = (owner: string, name: string) => `${owner}\n${name}`;
/** The forms that this run has read or written, by their keys. */
const held = new Map<string, Kept>();
const unwritten = new Map<string, Kept>();

/** A member's forms can be opened while they are signed in, nobody's at any time. */
const canOpen = (owner: string) => owner === NOBODY || isOpenFor(owner);

const folderOf = async (owner: string) => `${PLACE}${owner === NOBODY ? 'nobody' : await hideName(owner)}.`;
/** Each form has a place of its own, so that tabs don't overwrite each other's. */
const placeOf = async (owner: string, name: string) =>
  `${await folderOf(owner)}${await (owner === NOBODY ? digest : hideName)(name)}`;

/** Runs one step at a time, so that an older form never replaces a newer one. */
const inTurn = makeQueue();

async function store(kept: Kept) {
  const { owner, name, until, form } = kept;
  const place = await placeOf(owner, name);
  const sealFor = owner === NOBODY ? seal : sealForMember;
  if (form) await storeUntil(until, await sealFor(JSON.stringify(kept)), place);
  else await removeItems([place]);
}

let timer: ReturnType<typeof setTimeout> | undefined;
let hasFailed = false;
/** Whether the member finds all forms again after a sign-out, except for what was typed in the last moment. */
export const isAllStored = () => isKeyLasting() && !hasFailed;

function write() {
  clearTimeout(timer);
  return inTurn(async () => {
    hasFailed = false;
    for (const [key, kept] of [...unwritten])
      try {
        await store(kept);
        if (unwritten.get(key) === kept) unwritten.delete(key);
      } catch {
        hasFailed = true;
      }
  });
}

function put(name: string, form: unknown, owner: string, time = DAY) {
  if (!canOpen(owner)) return;
  const kept = { owner, name, until: Date.now() + time, form };
  held.set(keyOf(owner, name), kept);
  unwritten.set(keyOf(owner, name), kept);
}

/** Undefined if this run doesn't know. */
function recall(name: string, owner: string) {
  const kept = held.get(keyOf(owner, name));
  return kept && (Date.now() < kept.until ? kept.form : null);
}

async function read(name: string, owner: string): Promise<unknown> {
  if (!recall(name, owner)) {
    void write();
    await inTurn(async () => {
      const place = await placeOf(owner, name);
      const sealed = (await readDated(place)).get(place);
      const open = owner === NOBODY ? openSeal : openForMember;
      if (sealed) held.set(keyOf(owner, name), JSON.parse(await open(sealed)));
    });
  }
  return recall(name, owner) ?? null;
}

/** The member's forms that are on the device, the newest last. */
export function readForms(root: object) {
  void write();
  return inTurn(async () => {
    const sealed = await readDated(await folderOf(lastMember(root)));
    const opened = await Promise.all([...sealed.values()].map(openForMember));
    const forms: Kept[] = opened.map(form => JSON.parse(form));
    return forms.sort((one, other) => one.until - other.until);
  });
}

const lastMember = (root: object) => savedFor.read(root).partyId ?? NOBODY;

/** Stores what a member has typed on the device, sealed, for a day, even if the session ends. Null deletes it. */
export async function keepForm(
  name: string,
  form: object | null | undefined,
  root: object,
): Promise<undefined> {
  put(name, form, lastMember(root));
  await write();
}

export const readForm = (name: string, root: object) => read(name, lastMember(root));

/** Deletes this owner's forms, or everybody's. */
function forget(owner?: string) {
  for (const forms of [held, unwritten])
    for (const [key, kept] of forms) if (owner === undefined || kept.owner === owner) forms.delete(key);
  return inTurn(async () =>
    removeItems([...(await readItems(owner === undefined ? PLACE : await folderOf(owner))).keys()]),
  );
}

/** Forms in progress. They belong to whoever was signed in when the form opened, or to nobody. */
export function holdForms(root: object) {
  const owner = whoIsSignedIn(root) ?? NOBODY;
  return {
    /** Without waiting for the device. Undefined if it has to be read first. */
    recall: (name: string) => recall(name, owner),
    read: (name: string) => read(name, owner),
    hold(name: string, form: object | null) {
      put(name, form, owner, owner === NOBODY ? BEFORE_SIGN_IN : DAY);
      clearTimeout(timer);
      timer = setTimeout(write, REST);
    },
    forgetAll: () => forget(owner),
  };
}

/** Deletes the forms of whoever is signed in. Without `root`, everybody's. */
export const forgetForms = (root?: object) => forget(root && lastMember(root));

/** After a sign-out, nothing on this device can open the member's forms until they come back. */
export function lockForms() {
  const left = keyInHand();
  void write();
  void forget(NOBODY);
  return inTurn(async () => {
    dropKey(left);
    for (const forms of [held, unwritten])
      for (const [key, { owner }] of forms) if (!canOpen(owner)) forms.delete(key);
  });
}

/** Deletes what nobody has come back for. */
export const dropExpiredForms = () => void inTurn(() => readDated(PLACE));
