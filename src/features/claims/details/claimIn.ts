import type { ClaimDetails } from '@/services/member/claims';

/** The claim in an answer, if there is one. */
export function claimIn(answer: { data?: Partial<ClaimDetails> } | null): Required<ClaimDetails> | undefined {
  const { claimDetails, services = [], claimPaid = {}, pharmacyCoupons = [] } = answer?.data ?? {};
  return claimDetails && { claimDetails, services, claimPaid, pharmacyCoupons };
}
