/*
 * Picks one of four addresses from the texts, by form and by the member's flags.
 */
import type { MemberFlags } from '@/services/member/configuration';
import type { AppealsTexts, ClaimsTexts } from '@/texts/claims';

export type Form = 'claim' | 'appeal';

/** Where the plan's paper form lies. Kinds of contract have forms of their own. */
export function addressOf(
  form: Form,
  flags: MemberFlags,
  texts: { claims: ClaimsTexts; appeals: AppealsTexts },
) {
  const { isPPO = false, isTorvaGroup = false } = flags;
  const { submitAClaimUrl, submitAClaimUrlHMO } = texts.claims;
  const { fileAnAppealUrl, nonHMOfileAnAppealUrl } = texts.appeals;
  if (form === 'claim') return isPPO ? submitAClaimUrl : submitAClaimUrlHMO;
  // Missing flags read as false, so an empty object would look like a member without PPO; counting
  // its keys sets that case apart.
  const isKnown = Object.keys(flags).length > 0;
  return isKnown && (!isPPO || isTorvaGroup) ? nonHMOfileAnAppealUrl : fileAnAppealUrl;
}
