/*
 * Saves an agreement or a refusal with the same request, but gives each its own reaction to
 * success.
 */
import { tou } from '@/member/tou';
import { useOutcome } from '@/slices/useOutcome';
import type { TermsKind } from './kinds';

interface Reactions {
  agreed: () => void;
  declined: () => void;
  failed: () => void;
}

/** Records at the back end whether the member has agreed. */
export function useConsent(touType: TermsKind, { agreed, declined, failed }: Reactions) {
  const agree = useOutcome(tou.actions.actionTouSaveRequest, { succeeded: () => agreed(), failed });
  const decline = useOutcome(tou.actions.actionTouSaveRequest, { succeeded: () => declined(), failed });
  // For 'SMS_TOU', `(true)` sends `{ type: [['SMS_TOU']], consent: true, version: '' }`.
  return (consent: boolean, version = '') =>
    (consent ? agree : decline)({ type: [[touType]], consent, version });
}
