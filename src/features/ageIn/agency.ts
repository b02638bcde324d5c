import type { AgeInInit } from '@/services/member/ageIn';

/** The agency that advises this member, possibly without a number. Undefined if the plan's own advisors do. */
export function getAgency(init: AgeInInit | null) {
  const { memberProfileSettings, memberAgencyAssignment } = init?.ruleset ?? {};
  return memberProfileSettings?.affiliatedAgent === 'true'
    ? { number: memberAgencyAssignment?.agencyPhoneNumber ?? '' }
    : undefined;
}
