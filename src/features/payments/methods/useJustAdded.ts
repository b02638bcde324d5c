import { useEffect, useEffectEvent, useState } from 'react';
import { useKeptState } from '@/navigation/useModule';

/**
 * The payment method that a form preselects because it was just added. This happens only once: after visiting another
 * page, such as the review, the member's own choice applies.
 */
export function useJustAdded(chosenId?: string) {
  const [seenId, see] = useKeptState<string | undefined>('seenId', undefined);
  const [addedId] = useState(chosenId === seenId ? undefined : chosenId);
  const note = useEffectEvent(() => see(chosenId));
  useEffect(() => note(), []);
  return addedId;
}
