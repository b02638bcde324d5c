/*
 * Sends the member's answer to the terms and turns the outcome into one of three reactions. The
 * returned function keeps the answer in state, because the success handler chooses between
 * `agreed` and `declined` by it.
 */
import { useState } from 'react';
import { useOutcome } from '@/framework/slices/useOutcome';
import type { ConsentAnswer } from '@/services/member/terms';
import type { ServiceResponse } from '@/services/response';
import { tou } from '@/session/tou';
import type { TermsKind } from './kinds';

interface Reactions {
  agreed: () => void;
  declined: () => void;
  failed: () => void;
}

/** Records at the back end whether the member agreed. `trustsStatus`: status 200 is enough, whatever the code. */
export function useConsent(touType: TermsKind, trustsStatus: boolean, reactions: Reactions) {
  const [hasAgreed, setAgreed] = useState(false);
  const ask = useOutcome(tou.actions.actionTouSaveRequest, {
    succeeded: ({ status, data }: ServiceResponse<ConsentAnswer>) => {
      // A completed request can still end in `failed`: status 200 with code '1' counts as saved
      // only if `trustsStatus` is set.
      const isSaved = data?.responseCode === '0' || (trustsStatus && status === 200);
      if (!isSaved) reactions.failed();
      else if (hasAgreed) reactions.agreed();
      else reactions.declined();
    },
    failed: reactions.failed,
  });
  return (consent: boolean, version = '') => {
    setAgreed(consent);
    return ask({ type: [[touType]], consent, version });
  };
}
