/*
 * Picks the address of a paper form from the flags of the member's contract.
 */
import type { MemberFlags } from '@/services/member/configuration';
import type { AppealsTexts, ClaimsTexts } from '@/texts/claims';

export type Form = 'claim' | 'appeal';

type Addresses = Pick<ClaimsTexts, 'submitAClaimUrl' | 'submitAClaimUrlHMO'> &
  Pick<AppealsTexts, 'fileAnAppealUrl' | 'nonHMOfileAnAppealUrl'>;

/** The address of the plan's paper form, which depends on the kind of contract. */
export function addressOf(form: Form, flags: MemberFlags, addresses: Addresses) {
  const { isPPO = false, isTorvaGroup = false } = flags;
  if (form === 'claim') return isPPO ? addresses.submitAClaimUrl : addresses.submitAClaimUrlHMO;
  // Empty flags mean that the contract isn't known yet. An appeal then gets fileAnAppealUrl, while
  // a claim, with isPPO taken as false, gets submitAClaimUrlHMO.
  const isKnown = Object.keys(flags).length > 0;
  const isOther = isKnown && (!isPPO || isTorvaGroup);
  return isOther ? addresses.nonHMOfileAnAppealUrl : addresses.fileAnAppealUrl;
}
