import { randomUUID } from '@/native/digest';
import { forgetSealKey, openSeal, seal } from '@/native/seal';
import { readSecret, storeSecret } from '@/native/secureStore';
import { readItems, removeItems, storeItem } from '@/native/userDefaults';
import { savedFor } from './savedFor';
import { whoIsSignedIn } from './whoIsSignedIn';

/** In a browser each tab has a place of its own, and the key to that one alone. */
const PLACE = 'keptForm.';
const OWN_PLACE = 'keptFormsPlace';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;
/** Many share the device on which somebody opens an account. */
const BEFORE_SIGN_IN = 15 * MINUTE;
/** Without a change, until the device hears of what was written. */
const REST = 400;

interface Kept {
  /** Null: written before a sign-in. */
  member: string | null;
  until: number;
  form: unknown;
}

let forms = new Map<string, Kept>();
let reading: Promise<unknown> | undefined;
let isRead = false;

/** One after the other, so that an older form never takes the place of a newer one. */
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

/** Until when it is kept can be read without a key: what nobody opens any more goes once its time has passed. */
const isOver = (stored: string) => !(Number.parseInt(stored, 10) > Date.now());

async function readDevice() {
  const own = await readSecret(OWN_PLACE);
  const stored = await readItems(PLACE);
  await removeItems([...stored].flatMap(([place, text]) => (isOver(text) ? [place] : [])));
  const sealed = stored.get(own)?.replace(/^\d+ /, '');
  const known: [string, Kept][] = sealed ? await openSeal(sealed).then(JSON.parse, () => []) : [];
  forms = new Map([...known, ...forms]);
}

/** What the device has of this tab, in the memory from then on. */
function readAll() {
  reading ??= inTurn(readDevice).then(() => {
    isRead = true;
  });
  return reading;
}

let isAwaited = false;
function write() {
  if (isAwaited) return last;
  isAwaited = true;
  void readAll();
  return inTurn(async () => {
    isAwaited = false;
    const place = (await readSecret(OWN_PLACE)) || (await takePlace());
    const until = Math.max(0, ...[...forms.values()].map(kept => kept.until));
    if (until) await storeItem(`${until} ${await seal(JSON.stringify([...forms]))}`, place);
    else await removeItems([place]);
  });
}

/** What somebody else has left goes as soon as a member is known. */
function formOf(member: string | null, name: string): unknown {
  const isGone = (kept: Kept) => Date.now() >= kept.until || (member !== null && kept.member !== member);
  const gone = [...forms].filter(([, kept]) => isGone(kept));
  for (const [other] of gone) forms.delete(other);
  if (gone.length) void write();
  const kept = forms.get(name);
  return kept?.member === member ? kept.form : null;
}

function put(name: string, form: unknown, member: string | null, time: number) {
  // What the device has of it is not known before it is read.
  if (form || !isRead) forms.set(name, { member, until: Date.now() + time, form });
  else forms.delete(name);
}

/**
 * What a member has typed stays on the device, sealed, for this member and for a day or longer, also when the session
 * ends by itself. Null forgets it.
 */
export async function keepForm(
  name: string,
  form: object | null | undefined,
  root: object,
  days = 1,
): Promise<undefined> {
  put(name, form, savedFor.read(root).partyId, days * DAY);
  await write();
}

export async function readForm(name: string, root: object): Promise<unknown> {
  await readAll();
  return formOf(savedFor.read(root).partyId, name);
}

let timer: ReturnType<typeof setTimeout> | undefined;
function writeAtRest() {
  clearTimeout(timer);
  timer = setTimeout(write, REST);
}

/** What somebody is writing right now: it belongs to whoever was signed in when the form opened, or to nobody. */
export function holdForms(root: object) {
  const member = whoIsSignedIn(root);
  return {
    /** Undefined until the device has told. */
    recall: (name: string) => (isRead ? formOf(member, name) : undefined),
    read: readAll,
    hold(name: string, form: object | null) {
      if (!form && !forms.has(name)) return;
      put(name, form, member, member === null ? BEFORE_SIGN_IN : DAY);
      writeAtRest();
    },
    forgetAll() {
      for (const [name, kept] of forms) if (kept.member === member) put(name, null, member, 0);
      writeAtRest();
    },
  };
}

/** Whoever signs out leaves nothing behind, nor what would open it. Other tabs see to their own. */
export function forgetForms() {
  clearTimeout(timer);
  forms.clear();
  return inTurn(async () => {
    await removeItems([await readSecret(OWN_PLACE)]);
    await storeSecret(OWN_PLACE, '');
    await forgetSealKey();
  });
}
