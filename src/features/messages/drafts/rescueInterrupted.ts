import type { Store } from '../openFolder';
import { rescueDraft } from './interrupted';
import { tellKept } from './tellKept';

/** Once a plan is open: says where the words are that the last session's end has interrupted. */
export async function rescueInterrupted(store: Store) {
  const end = await rescueDraft(store);
  if (end === 'kept') tellKept(store, 'interruptedKept');
  else if (end === 'perhapsSent') tellKept(store, end);
}
