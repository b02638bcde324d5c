import type { Store } from '../openFolder';
import { leaveAllCopies, rescueDraft } from './interrupted';
import { tellKept } from './tellKept';

/** After a sign-in: says where the words are that the last session's end has interrupted. */
export async function rescueInterrupted(store: Store) {
  leaveAllCopies();
  const end = await rescueDraft(store);
  if (end === 'kept') tellKept(store, 'interruptedKept');
  else if (end === 'perhapsSent') tellKept(store, end);
}
