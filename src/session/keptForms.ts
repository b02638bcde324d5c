import { dropKey, keyInHand } from '@/native/storage/memberSeal';
import { canOpen, formsOf, NOBODY, owners } from './heldForms';
import { savedFor } from './savedFor';
import { inTurn, isRead, readAll, removeStored, write, writeAtRest } from './storedForms';
import { whoIsSignedIn } from './whoIsSignedIn';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;
/** The device on which somebody opens an account is often a shared one. */
const BEFORE_SIGN_IN = 15 * MINUTE;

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

/** Stores what a member has typed on the device, sealed, for a day, even if the session ends. Null deletes it. */
export async function keepForm(
  name: string,
  form: object | null | undefined,
  root: object,
): Promise<undefined> {
  put(name, form, lastMember(root), DAY);
  await write();
}

export async function readForm(name: string, root: object): Promise<unknown> {
  await readAll();
  return formOf(lastMember(root), name);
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
    /** Resolves once the device has forgotten them, too. */
    forgetAll() {
      for (const name of [...formsOf(owner).keys()]) put(name, null, owner, 0);
      return write();
    },
  };
}

/**
 * A sign-out deletes the member's forms, also those that closed tabs have left. Open tabs look after their own.
 * Without `root`, all that this tab keeps is deleted, whoever wrote it.
 */
export function forgetForms(root?: object) {
  const left = root && [lastMember(root), NOBODY];
  const forget = () => {
    for (const owner of left ?? [...owners.keys()]) owners.delete(owner);
  };
  forget();
  return inTurn(async () => {
    forget();
    await removeStored(left);
  });
}

/** After a sign-out, nothing on this device can open the member's forms until they come back. */
export function lockForms() {
  const key = keyInHand();
  void write();
  return inTurn(async () => {
    dropKey(key);
    for (const owner of [...owners.keys()]) if (!canOpen(owner)) owners.delete(owner);
  });
}
