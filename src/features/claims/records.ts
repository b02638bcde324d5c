/*
 * Renames the fields of claims and their services to the names used by the feature, and tidies the
 * capitals of people's names. The item types are derived from the mapping functions, so a field
 * added there is added to the type as well.
 */
import type { ClaimRecord, ClaimServiceRecord } from '@/services/member/claims';

/** One claim of a list. */
export const claim = (record: ClaimRecord) => ({
  appeal: record.appeal,
  claimAppealed: record.claimAppealed,
  claimCharge: record.claimCharge,
  claimId: record.id,
  facility: record.facility,
  service: record.service,
  status: record.status,
  type: record.type,
  yourCost: record.totalMemberResponsibility,
  savingsAlert: record.clmRecommendation,
  memberName: record.memberFname,
  memberLastName: record.memberLname,
  subMemberFname: record.subMemberFname,
  subMemberLname: record.subMemberLname,
});

export type ClaimListItem = ReturnType<typeof claim>;

/** One service of a claim. */
export const claimService = ({ remarks: serviceRemarks, ...line }: ClaimServiceRecord) => ({
  ...line,
  serviceRemarks,
});

export type ClaimServiceLine = ReturnType<typeof claimService>;

/**
 * Leaves the rest of the word alone, which is why checkFullName makes the name lower case first.
 * An empty word stays empty, so double spaces survive.
 */
export const capitalizeWord = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** "mARY ann smith" is Mary Ann Smith. */
export const checkFullName = (name = '') => name.toLowerCase().split(' ').map(capitalizeWord).join(' ');
