import { agreedPrice, memberShareOf } from '../../members/claims/shares';
import { type NetworkCode, priceOf } from '../../members/planTerms';
import type { Care } from '../../members/priceLists';
import { type CareProvider, isAway, mainSpecialty } from '../provider';
import { hasLevels, type Payer, roomIn } from './limits';

/** A visit or a procedure, with what providers usually ask for it. */
export interface Work {
  care: Care;
  /** Of some work no prices are known. */
  price?: number;
}

export interface Share {
  network: NetworkCode;
  /** What the provider gets. */
  total: number;
  /** The member's part of it, and what of that counts toward the deductible. */
  member: number;
  towardDeductible: number;
}

/** An office visit, by the kind of care. */
const visits: Readonly<Record<Care, number>> = {
  free: 130,
  visit: 180,
  specialist: 260,
  urgent: 220,
  emergency: 1450,
  test: 48,
  scan: 720,
  therapy: 120,
  hospital: 2900,
  generic: 18.9,
  brand: 315.4,
  specialty: 2400,
  injected: 4000,
};

export const visitTo = (provider: CareProvider): Work => {
  const { care } = mainSpecialty(provider);
  return { care, price: visits[care] };
};

/** What the plan pays through its partners in other states is what it pays at home. */
export function networkOf({ contract, networks }: Payer, provider: CareProvider): NetworkCode {
  if (isAway(provider)) return hasLevels(contract) ? 'Tier2' : 'INN';
  if (!provider.networks.some(network => networks.includes(network))) return 'OON';
  if (!hasLevels(contract)) return 'INN';
  return provider.isPreferred ? 'Tier1' : 'Tier2';
}

/** What the member pays of a bill as things stand today. Nobody knows if the provider doesn't name a price, or the plan has ended. */
export function shareOf(
  payer: Payer,
  provider: CareProvider,
  { care, price }: Work,
  network: NetworkCode = networkOf(payer, provider),
): Share | undefined {
  if (payer.hasEnded || provider.priceLevel === undefined || price === undefined) return undefined;
  const total = agreedPrice(price * provider.priceLevel, network);
  const { member, deductible: towardDeductible } = memberShareOf(
    priceOf(payer.contract, care, network),
    total,
    roomIn(payer.limitsIn(network)),
  );
  return { network, total, member, towardDeductible };
}
