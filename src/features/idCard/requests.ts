import { walletPassRequest } from '@/components/outside/wallet/walletPassRequest';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getMemberInfo } from '@/member/plan/memberInfo';
import type { MemberAddress } from '@/services/member/account';
import type {
  CardByMailRequest,
  IdCardPdfRequest,
  IdCardRecord,
  VirtualCard,
  WalletPassRequest,
} from '@/services/member/idCard';
import type { IdCardTexts } from '@/texts/idCard';
import { getCards } from './selectors';

/**
 * The document contains the cards of everybody on the plan, so the request names the member to whom the plan belongs.
 */
export function pdfRequest(root: object): IdCardPdfRequest {
  const { hccId, planEffectiveDate } = getCurrentSelectedContract(root) ?? {};
  const { firstName, lastName, dob } = getMemberInfo(root) ?? {};
  return {
    memberId: hccId,
    firstName,
    lastName,
    dateOfBirth: formatDate(dob, 'yyyy-MM-dd') ?? '',
    groupNumber: getCards(root)[0]?.groupNumber,
    effectiveDate: formatDate(planEffectiveDate, 'yyyy-MM-dd') ?? '',
    personNb: '01',
  };
}

const CARD_FIELDS = [
  'memberNumber',
  'groupNumber',
  'rxbin',
  'rxpcn',
  'planName',
  'primaryCareProvider',
] as const;
const COST_FIELDS = [
  'uccBenefit',
  'pcpBenefit',
  'virtualVisitBenefit',
  'virtualVisitSpecialist',
  'healthDedInn',
  'healthDedOon',
  'healthOopInn',
  'healthOopOon',
] as const;

/** The wallet pass for a drawn card also includes the costs of visits. */
export function virtualPassRequest(
  card: IdCardRecord,
  costs: VirtualCard | null,
  texts: Pick<IdCardTexts, 'tl' | 'vk'>,
): WalletPassRequest {
  const { memberFirstName, memberLastName, tl, vk } = card;
  return {
    id: walletPassRequest(card).id,
    memberName: memberFirstName && memberLastName ? `${memberFirstName} ${memberLastName}` : '',
    ...Object.fromEntries(CARD_FIELDS.map(field => [field, card[field] || ''])),
    ...Object.fromEntries(COST_FIELDS.map(field => [field, costs?.[field] || ''])),
    benefitPlan: tl && vk && texts.tl && texts.vk ? `${texts.tl}${tl} ${texts.vk}${vk}` : '',
  };
}

export const mailRequest = (address: MemberAddress): CardByMailRequest => ({
  addressType: address.type,
  AddressLine1: address.addressLine1 || '',
  AddressLine2: address.addressLine2 || '',
  City: address.city || '',
  State: address.state || '',
  ZipCode: address.postalCode || '',
});
