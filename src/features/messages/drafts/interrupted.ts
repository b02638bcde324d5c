import { UNSAVED_DRAFT } from '@/member/unsavedDraft';
import type { Draft } from '@/services/member/compose';
import { keepForm, readForm } from '@/session/keptForms';
import type { Store } from '../openFolder';
import { saveDraft } from './draftActions';

/** A letter on its way, to the plan or among the drafts: until it is there, the device has a copy for this member. */
interface Interrupted {
  draft: Draft;
  transactionId: string;
  /** It was sent before, and no answer came. */
  mayHaveArrived: boolean;
}

/** Copies whose letters somebody cares for, or cared for until they were safe. */
const living = new Set<string>();

export function keepCopy({ getState }: Store, copy: Interrupted) {
  living.add(copy.transactionId);
  void keepForm(UNSAVED_DRAFT, copy, getState());
}

const readCopy = ({ getState }: Store) => readForm(UNSAVED_DRAFT, getState()) as Promise<Interrupted | null>;

/** Another letter may have taken its place meanwhile. */
export async function dropCopy(store: Store, transactionId: string) {
  if ((await readCopy(store))?.transactionId === transactionId)
    await keepForm(UNSAVED_DRAFT, null, store.getState());
}

/** Whoever wrote it has left, and it could not be saved. */
export const leaveCopy = (transactionId: string) => living.delete(transactionId);

/** With the session, nobody cares for them any more. */
export const leaveAllCopies = () => living.clear();

/**
 * Saves a letter that was left unsaved. Under the number of its last try it isn't there twice. Resolves to what became
 * of it.
 */
export async function rescueDraft(store: Store): Promise<'none' | 'kept' | 'perhapsSent' | 'taken'> {
  const copy = await readCopy(store);
  if (!copy || living.has(copy.transactionId)) return 'none';
  const { draft, transactionId, mayHaveArrived } = copy;
  if (!(await saveDraft(store, draft, transactionId))) return 'taken';
  await dropCopy(store, transactionId);
  return mayHaveArrived ? 'perhapsSent' : 'kept';
}
