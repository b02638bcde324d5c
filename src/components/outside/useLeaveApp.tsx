import { useState } from 'react';
import { TermsDialog } from './terms/TermsDialog';

/**
 * For links that leave the app only once the member has accepted that other rules hold there:
 * `const { leave, terms } = useLeaveApp(openWebPage)`. A press asks with `leave(address)`, and the page draws the
 * `terms`. Where a notice is enough, there is `LeavingPage`.
 */
export function useLeaveApp<Target>(onAccept: (to: Target) => void) {
  const [asked, setAsked] = useState<{ to: Target }>();
  return {
    leave: (to: Target) => setAsked({ to }),
    terms: asked ? (
      <TermsDialog
        touType="THIRD_PARTY_LINK_TOU"
        onAccept={() => onAccept(asked.to)}
        onClose={() => setAsked(undefined)}
      />
    ) : null,
  };
}
