import { forgetSealKey, openSeal, seal } from '@/native/seal';
import { readItem, removeItemsOf, storeItem } from '@/native/userDefaults';
import { savedFor } from './savedFor';

const PLACE = 'keptForm.';
const DAY = 24 * 60 * 60 * 1000;

interface Kept {
  member: string | null;
  until: number;
  form: unknown;
}

/** One after the other, so that an older form never takes the place of a newer one. */
let last: Promise<unknown> = Promise.resolve();
function inTurn(step: () => Promise<unknown>) {
  last = last.then(step).catch(() => {});
  return last;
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
  const kept: Kept = { member: savedFor.read(root).partyId, until: Date.now() + days * DAY, form };
  await inTurn(async () => storeItem(form ? await seal(JSON.stringify(kept)) : '', PLACE + name));
}

export async function readForm(name: string, root: object): Promise<unknown> {
  await last;
  const sealed = await readItem(PLACE + name).catch(() => '');
  if (!sealed) return null;
  const kept: Kept | null = await openSeal(sealed).then(JSON.parse, () => null);
  if (kept?.member === savedFor.read(root).partyId && Date.now() < kept.until) return kept.form;
  await keepForm(name, null, root);
  return null;
}

/** Whoever signs out leaves nothing behind, nor what would open it. */
export const forgetForms = () =>
  inTurn(async () => {
    await removeItemsOf(PLACE);
    await forgetSealKey();
  });
