import type { IdCardRecord, WalletPassRequest } from '@/services/member/idCard';

/** The pass service accepts any id, and has always received this one. */
const ID = '1231235';

const FIELDS = [
  'memberFirstName',
  'memberLastName',
  'memberNumber',
  'groupNumber',
  'groupDivisionNumber',
  'primaryCareProvider',
  'rxbin',
  'rxpcn',
  'rxIssuer',
  'cmsNumber',
  'rxGrp',
  'brandName',
  'planName',
  'planNumber',
] as const;

/** The data of an ID card for its pass. Some cards have more, such as the plan's two codes. */
export const walletPassRequest = (
  card: IdCardRecord,
  more?: Readonly<Record<string, unknown>>,
): WalletPassRequest => ({
  id: ID,
  ...Object.fromEntries(FIELDS.map(field => [field, card[field] || ''])),
  ...more,
});
