import { fullName, placeAmong } from '@/format/people';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getMemberInfo, getMemberRole, mayOnlyLook } from '@/member/plan/memberInfo';
import type { IdCardRecord } from '@/services/member/idCard';
import { idCard } from './state';

const NO_CARDS: readonly IdCardRecord[] = [];

export const getCards = (root: object) => idCard.read(root).idCards ?? NO_CARDS;

/** Plans of the digital platform and those of large groups have drawn cards, all others pictures. */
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

/** Where the card of the person stands whom this session is about: whoever is in a hurry sees it first. */
export const getOwnPosition = (root: object) =>
  Math.max(0, placeAmong(getCards(root).map(holderOf), getMemberInfo(root)));

/** Some have a card for their health and one for their teeth. Another one of the same kind is a namesake's. */
function isOwn(root: object, card: IdCardRecord) {
  const own = getCards(root)[getOwnPosition(root)];
  if (!own || own === card) return true;
  return nameOf(own) === nameOf(card) && own.contractType !== card.contractType;
}

/**
 * Nobody orders a card for a plan that has ended, nor for somebody whose plan they may only look at. An order names no
 * relative: beside their cards there is only the way to print one.
 */
export function getMayOrderCard(root: object, card?: IdCardRecord): boolean {
  if (card && !isOwn(root, card)) return false;
  const { idCardInitFetching, idCardInit } = idCard.read(root);
  const mayOrder = !idCardInitFetching && idCardInit?.rules?.idCardByMail !== 'view';
  return mayOrder && !mayOnlyLook(root) && !hasPlanEnded(root);
}

/** Some plans print one card for everybody. A dependent's own name comes with the prices then. */
export function getNameOn(root: object, card: IdCardRecord): string {
  const role = getMemberRole(root);
  const isDependent = role !== undefined && role !== 'MEM' && getCards(root).length === 1;
  const own = isDependent && idCard.read(root).virtualCard;
  return (own && (own.memberName || nameOf(own))) || nameOf(card);
}

/** The doctor who stands on the card, else the one whom the plan knows for the member themselves. */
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

/** Dental plans have nothing to say on the back of a drawn card, nor has any while its costs are missing. */
export function getHasDrawnBack(root: object, card?: IdCardRecord): boolean {
  const costs = idCard.read(root).virtualCard;
  return BACK_FIELDS.some(field => costs?.[field]) || Boolean(card && getPhysicianOn(root, card));
}
