import type { Store } from '../openFolder';
import { rescueDraft } from './interrupted';
import { tellKept } from './tellKept';

/** When a plan opens, saves the letter that was interrupted by the end of the last session, and says where it is. */
export async function rescueInterrupted(store: Store) {
  const end = await rescueDraft(store);
  if (end === 'kept') tellKept(store, 'interruptedKept');
  else if (end === 'perhapsSent') tellKept(store, end);
}
