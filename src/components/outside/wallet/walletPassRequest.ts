import type { IdCardRecord, WalletPassRequest } from '@/services/member/idCard';

/** The pass service takes any id; it has always been given this one. */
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

/** What the pass shows of an ID card. Some cards carry more, such as the plan's two codes. */
export const walletPassRequest = (
  card: IdCardRecord,
  more?: Readonly<Record<string, unknown>>,
): WalletPassRequest => ({
  id: ID,
  ...Object.fromEntries(FIELDS.map(field => [field, card[field] || ''])),
  ...more,
});
