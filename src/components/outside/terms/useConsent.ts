import { tou } from '@/member/tou';
import type { ConsentAnswer } from '@/services/member/terms';
import type { ServiceResponse } from '@/services/response';
import { useOutcome } from '@/slices/useOutcome';
import type { TermsKind } from './kinds';

interface Reactions {
  agreed: () => void;
  declined: () => void;
  failed: () => void;
}

/** Records at the back end whether the member agreed. `trustsStatus`: status 200 is enough, whatever the code. */
export function useConsent(touType: TermsKind, trustsStatus: boolean, reactions: Reactions) {
  const { agreed, declined, failed } = reactions;
  const judge = (saved: () => void) => ({
    succeeded: ({ status, data }: ServiceResponse<ConsentAnswer>) =>
      data?.responseCode === '0' || (trustsStatus && status === 200) ? saved() : failed(),
    failed,
  });
  const agree = useOutcome(tou.actions.actionTouSaveRequest, judge(agreed));
  const decline = useOutcome(tou.actions.actionTouSaveRequest, judge(declined));
  return (consent: boolean, version = '') =>
    (consent ? agree : decline)({ type: [[touType]], consent, version });
}
