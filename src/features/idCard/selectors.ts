import { fullName, placeAmong } from '@/format/people';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getMemberInfo, getMemberRole, mayOnlyLook } from '@/member/plan/memberInfo';
import type { IdCardRecord } from '@/services/member/idCard';
import { idCard } from './state';

const NO_CARDS: readonly IdCardRecord[] = [];

export const getCards = (root: object) => idCard.read(root).idCards ?? NO_CARDS;

/** Plans on the digital platform and those of large groups have drawn cards. All others have pictures. */
export function getIdCardLayout(root: object): 'virtualcard' | 'frog' {
  const { isDigitalPlatform = false, app } = getCurrentSelectedContract(root) ?? {};
  const { isASOGroup, isMPPorASOGroup } = getMemberContractPlanName(root);
  return isDigitalPlatform || app === 'digital' || isASOGroup || isMPPorASOGroup ? 'virtualcard' : 'frog';
}

type Holder = Pick<IdCardRecord, 'memberFirstName' | 'memberLastName'>;

export const holderOf = ({ memberFirstName: firstName, memberLastName: lastName }: Holder) => ({
  firstName,
  lastName,
});
export const nameOf = (card: Holder) => fullName(holderOf(card));

/** The position of the card for the person whom this session is about, which is shown first. */
export const getOwnPosition = (root: object) =>
  Math.max(0, placeAmong(getCards(root).map(holderOf), getMemberInfo(root)));

/**
 * Whether a card belongs to the person whom this session is about. They may have one for health and one for dental
 * care. A second card of the same kind belongs to somebody with the same name.
 */
function isOwn(root: object, card: IdCardRecord) {
  const own = getCards(root)[getOwnPosition(root)];
  if (!own || own === card) return true;
  return nameOf(own) === nameOf(card) && own.contractType !== card.contractType;
}

/**
 * Cards can't be ordered for a plan that has ended, or by people who may only look at the plan. Orders can't name a
 * relative, so for their cards there is only the option to print one.
 */
export function getMayOrderCard(root: object, card?: IdCardRecord): boolean {
  if (card && !isOwn(root, card)) return false;
  const { idCardInitFetching, idCardInit } = idCard.read(root);
  const mayOrder = !idCardInitFetching && idCardInit?.rules?.idCardByMail !== 'view';
  return mayOrder && !mayOnlyLook(root) && !hasPlanEnded(root);
}

/** Some plans have one card for everybody. In that case, a dependent's own name comes with the prices. */
export function getNameOn(root: object, card: IdCardRecord): string {
  const role = getMemberRole(root);
  const isDependent = role !== undefined && role !== 'MEM' && getCards(root).length === 1;
  const own = isDependent && idCard.read(root).virtualCard;
  return (own && (own.memberName || nameOf(own))) || nameOf(card);
}

/** The doctor on the card or, for the member's own card, the one whom the plan has on file. */
export function getPhysicianOn(root: object, card: IdCardRecord): string {
  const { firstName, lastNameOrBusinessName: lastName } = idCard.read(root).pcp ?? {};
  return card.primaryCareProvider || (isOwn(root, card) ? fullName({ firstName, lastName }) : '');
}

const BACK_FIELDS = [
  'healthDedInn',
  'healthOopInn',
  'healthDedOon',
  'healthOopOon',
  'virtualVisitSpecialist',
] as const;

/** False for dental plans, which have nothing to show on the back, and until the costs have loaded. */
export function getHasDrawnBack(root: object, card?: IdCardRecord): boolean {
  const costs = idCard.read(root).virtualCard;
  return BACK_FIELDS.some(field => costs?.[field]) || Boolean(card && getPhysicianOn(root, card));
}
