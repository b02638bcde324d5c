import { useState } from 'react';
import { TermsDialog } from '@/components/outside/terms/TermsDialog';

/**
 * Nothing is shared before the member has agreed to the plan's terms. What they agreed to holds while the page is open:
 * after a failure they only try again.
 */
export function useShareTerms(share: () => void) {
  const [isOpen, setOpen] = useState(false);
  const [hasAgreed, setAgreed] = useState(false);
  const accept = () => {
    setAgreed(true);
    share();
  };
  return {
    shareOnTerms: () => (hasAgreed ? share() : setOpen(true)),
    terms: (
      <TermsDialog
        touType="EMAIL_TOU"
        touText="TOU"
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        onAccept={accept}
      />
    ),
  };
}
