import { agreedPrice, cents, memberShareOf, type Room } from '../../members/claims/shares';
import { type KindName, kindOfCare } from '../../members/kindsOfCare';
import { isPaidAnywhere, type NetworkCode, priceOf, termsOf } from '../../members/planTerms';
import { type CareProvider, isAway, mainSpecialty } from '../provider';
import { hasLevels, type Payer, roomIn } from './limits';

/** A visit or a procedure, with its usual price. */
export interface Work {
  care: KindName;
  /** Some have no known price. */
  price?: number;
}

export interface Share {
  network: NetworkCode;
  /** The amount that the provider gets. */
  total: number;
  /** The member's part of the total, and how much of it counts towards this year's limits. */
  member: number;
  counted: Room;
}

/** Their prices differ too much for one estimate, from a mammogram to an MRI. */
const isForScans = (provider: CareProvider) => mainSpecialty(provider).category === '05';

/** A visit, by video for doctors who don't have an office. */
export function visitTo(provider: CareProvider): Work {
  const care = provider.video === 'only' ? 'video' : mainSpecialty(provider).care;
  return { care, price: isForScans(provider) ? undefined : kindOfCare(care).price };
}

/** In other states, the plan pays its partners as it pays its own network. */
export function networkOf({ contract, networks }: Payer, provider: CareProvider): NetworkCode {
  if (isAway(provider)) return hasLevels(contract) ? 'Tier2' : 'INN';
  if (!provider.networks.some(network => networks.includes(network))) return 'OON';
  if (!hasLevels(contract)) return 'INN';
  return provider.isPreferred ? 'Tier1' : 'Tier2';
}

const NO_LIMITS: Room = { deductible: 0, outOfPocket: Number.POSITIVE_INFINITY };
const NOTHING: Room = { deductible: 0, outOfPocket: 0 };

/**
 * What the member pays of a bill on the payer's day: all of it if the plan doesn't pay yet, or not again this year. It
 * is undefined if the provider's price isn't known, or if the plan doesn't cover this care at all.
 */
export function shareOf(
  payer: Payer,
  provider: CareProvider,
  { care, price }: Work,
  where: NetworkCode = networkOf(payer, provider),
): Share | undefined {
  const { cover, isChild } = payer.termsFor(care);
  if (payer.hasEnded || cover === 'none' || provider.priceLevel === undefined || price === undefined)
    return undefined;
  const isInside = where === 'OON' && isPaidAnywhere(care);
  const network = isInside ? (hasLevels(payer.contract) ? 'Tier2' : 'INN') : where;
  const total = agreedPrice(price * provider.priceLevel, network);
  const planPrice = cover === 'running' ? priceOf(payer.contract, care, network, isChild) : 'no';
  const isCounted = !termsOf(payer.contract).uncounted?.includes(kindOfCare(care).rate);
  const room = isCounted ? roomIn(payer.limitsIn(network)) : NO_LIMITS;
  const { member, deductible } = memberShareOf(planPrice, total, room);
  const counts = isCounted && planPrice !== 'no';
  return { network, total, member, counted: counts ? { deductible, outOfPocket: member } : NOTHING };
}

/** Whether this year's limit is reached, so that the member pays nothing there, even if nobody knows the price. */
export function isPaidInFull(
  payer: Payer,
  provider: CareProvider,
  care: KindName,
  where = networkOf(payer, provider),
) {
  const { cover, isChild } = payer.termsFor(care);
  const isCounted = !termsOf(payer.contract).uncounted?.includes(kindOfCare(care).rate);
  const isPaid = cover === 'running' && priceOf(payer.contract, care, where, isChild) !== 'no';
  return isPaid && isCounted && cents(roomIn(payer.limitsIn(where)).outOfPocket) === 0;
}
