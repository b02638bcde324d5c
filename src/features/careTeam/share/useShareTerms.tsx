import { useState } from 'react';
import { TermsDialog } from '@/components/outside/terms/TermsDialog';

/**
 * Members must accept the plan's terms before sharing anything. That remains valid while the page is open, so after a
 * failure they can simply try again.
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
