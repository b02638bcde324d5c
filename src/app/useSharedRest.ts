import { useEffect } from 'react';
import { onActivity } from '@/native/input/activity';
import type { Rest } from '@/native/input/whenUnused';
import { onOtherTab, tellOtherTabs } from '@/native/page/otherTabs';
import { getTokenOwner } from '@/session/tokens';

/** In milliseconds, between two messages to the other tabs. */
const SELDOM = 5000;

/**
 * What a member does in one tab of a browser counts in all of theirs. Otherwise, the session would end in the one that they
 * don't use, and they would leave the other one open.
 */
export function useSharedRest(rest: Rest) {
  useEffect(() => {
    let toldAt = 0;
    const stopTelling = onActivity(() => {
      const owner = getTokenOwner();
      if (!owner || Date.now() - toldAt < SELDOM) return;
      toldAt = Date.now();
      tellOtherTabs('used', owner);
    });
    const stopHearing = onOtherTab('used', userId => {
      if (userId === getTokenOwner()) rest.usedAt = Date.now();
    });
    return () => {
      stopTelling();
      stopHearing();
    };
  }, [rest]);
}
