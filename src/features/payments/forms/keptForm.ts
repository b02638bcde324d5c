import { openSeal, seal } from '@/native/seal';
import { readItem, storeItem } from '@/native/userDefaults';
import { savedFor } from '@/session/savedFor';
import { DONE, type FlowTools, type Outcome } from '@/slices/flowMiddleware';

/** The forms of payments that outlive a reload and a session that ends, by their keys in the slice. */
export type KeptForm = 'makeAPaymentSnapshot' | 'setupAutoPaySnapshot' | 'customPaymentsSnapshot';

const DAY = 24 * 60 * 60 * 1000;

interface Kept {
  member: string | null;
  until: number;
  form: unknown;
}

/** One after the other, so that an older form never takes the place of a newer one. */
let last: Promise<unknown> = Promise.resolve();
const write = (name: KeptForm, toWrite: () => Promise<string>) => {
  last = last.then(async () => storeItem(await toWrite(), name)).catch(() => {});
  return last;
};

/** What a member has typed stays on the device, sealed, for this member and for a day. Null forgets it. */
export const keepForm =
  (name: KeptForm) =>
  async (form: object | null | undefined, { getState }: Pick<FlowTools, 'getState'>): Promise<Outcome> => {
    const kept: Kept = { member: savedFor.read(getState()).partyId, until: Date.now() + DAY, form };
    await write(name, async () => (form ? seal(JSON.stringify(kept)) : ''));
    return DONE;
  };

export async function readForm(name: KeptForm, root: object): Promise<unknown> {
  await last;
  const sealed = await readItem(name).catch(() => '');
  if (!sealed) return null;
  const kept: Kept | null = await openSeal(sealed).then(JSON.parse, () => null);
  if (kept?.member === savedFor.read(root).partyId && Date.now() < kept.until) return kept.form;
  await write(name, async () => '');
  return null;
}
