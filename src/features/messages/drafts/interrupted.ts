import { placeOfLetter } from '@/member/unsavedDraft';
import type { Draft } from '@/services/member/compose';
import { keepForm, readForm } from '@/session/keptForms';
import { getSession } from '@/session/tokens';
import type { Store } from '../openFolder';
import { saveDraft } from './draftActions';

/** A letter on its way, to the plan or among the drafts: until it is there, the device has a copy for this member. */
interface Interrupted {
  draft: Draft;
  transactionId: string;
  /** It was sent before, and no answer came. */
  mayHaveArrived: boolean;
}

/** Copies whose letters somebody cares for, or cared for until they were safe, by the session in which they do. */
const living = new Map<string, number>();

export function keepCopy({ getState }: Store, place: string, copy: Interrupted) {
  living.set(copy.transactionId, getSession());
  void keepForm(place, copy, getState());
}

const readCopy = ({ getState }: Store, place: string) =>
  readForm(place, getState()) as Promise<Interrupted | null>;

/** Another letter may have taken its place meanwhile. */
export async function dropCopy(store: Store, place: string, transactionId: string) {
  if ((await readCopy(store, place))?.transactionId === transactionId)
    await keepForm(place, null, store.getState());
}

/** Whoever wrote it has left, and it could not be saved. */
export const leaveCopy = (transactionId: string) => living.delete(transactionId);

/**
 * Saves a letter to this plan that was left unsaved. Under the number of its last try it isn't there twice. Resolves to
 * what became of it.
 */
export async function rescueDraft(store: Store): Promise<'none' | 'kept' | 'perhapsSent' | 'taken'> {
  const place = placeOfLetter(store.getState());
  const copy = await readCopy(store, place);
  if (!copy || living.get(copy.transactionId) === getSession()) return 'none';
  const { draft, transactionId, mayHaveArrived } = copy;
  // Several places may look at once: only one of them saves it and says so.
  living.set(transactionId, getSession());
  if (!(await saveDraft(store, draft, transactionId))) {
    leaveCopy(transactionId);
    return 'taken';
  }
  await dropCopy(store, place, transactionId);
  return mayHaveArrived ? 'perhapsSent' : 'kept';
}
