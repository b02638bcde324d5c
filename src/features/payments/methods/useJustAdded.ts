import { useEffect, useEffectEvent, useState } from 'react';
import { useKeptState } from '@/navigation/useModule';

/**
 * The method that a form chooses because it was just added. After a look elsewhere, such as the review, it is nothing
 * new any more: what the member chose instead holds.
 */
export function useJustAdded(chosenId?: string) {
  const [seenId, see] = useKeptState<string | undefined>('seenId', undefined);
  const [addedId] = useState(chosenId === seenId ? undefined : chosenId);
  const note = useEffectEvent(() => see(chosenId));
  useEffect(() => note(), []);
  return addedId;
}
