import { useState } from 'react';
import { TermsDialog } from './terms/TermsDialog';

/**
 * For links that may leave the app only once the member has accepted that other rules apply there: `const {
 * leave, terms } = useLeaveApp(openWebPage)`. Call `leave(address)` on a press, and draw the `terms`. If a
 * notice is enough, use `LeavingPage`.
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
