import { placeOfLetter } from '@/member/unsavedDraft';
import type { Draft } from '@/services/member/compose';
import { keepForm, readForm } from '@/session/keptForms';
import { getSession } from '@/session/tokens';
import type { Store } from '../openFolder';
import { saveDraft } from './draftActions';

/**
 * A copy of a letter on the device, which is kept for this member until the letter has been sent or saved as a draft.
 */
interface Interrupted {
  draft: Draft;
  transactionId: string;
  /** The letter was sent, but there was no answer. */
  mayHaveArrived: boolean;
}

/** The copies that are being taken care of, or already were, with the session in which that happened. */
const living = new Map<string, number>();

export function keepCopy({ getState }: Store, place: string, copy: Interrupted) {
  living.set(copy.transactionId, getSession());
  void keepForm(place, copy, getState());
}

const readCopy = ({ getState }: Store, place: string) =>
  readForm(place, getState()) as Promise<Interrupted | null>;

/** Checks the id, because the place may contain another letter by now. */
export async function dropCopy(store: Store, place: string, transactionId: string) {
  if ((await readCopy(store, place))?.transactionId === transactionId)
    await keepForm(place, null, store.getState());
}

/** The writer has left the page and the letter couldn't be saved, so the copy can be rescued. */
export const leaveCopy = (transactionId: string) => living.delete(transactionId);

/**
 * Saves an unsaved letter to this plan as a draft. It keeps its transaction id, so that it can't be saved twice.
 * Resolves to the result.
 */
export async function rescueDraft(store: Store): Promise<'none' | 'kept' | 'perhapsSent' | 'taken'> {
  const place = placeOfLetter(store.getState());
  const copy = await readCopy(store, place);
  if (!copy || living.get(copy.transactionId) === getSession()) return 'none';
  const { draft, transactionId, mayHaveArrived } = copy;
  // This may run in several places at once, but only one of them must save the letter and report it.
  living.set(transactionId, getSession());
  if (!(await saveDraft(store, draft, transactionId))) {
    leaveCopy(transactionId);
    return 'taken';
  }
  await dropCopy(store, place, transactionId);
  return mayHaveArrived ? 'perhapsSent' : 'kept';
}
