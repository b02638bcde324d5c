import type { LegalDocument, LegalDocumentId } from '@/services/member/aboutMember';

/** These ids identify the app to the plan. */
export const requestOf = ({ docId }: LegalDocument): LegalDocumentId => ({
  transactionId: 'F34F0641-49DE-58FE-D767-8BE13EFB1497',
  tenantId: 'Korrind',
  docId,
});
