import { type NetworkCode, termsOf } from '../../members/planTerms';
import { type Care, type Price, supplement } from '../../members/priceLists';
import { type CareProvider, mainSpecialty } from '../provider';
import { hasLevels, leftOf, type Payer } from './limits';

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

/** The plan has agreed on lower prices within its network, as the claims show. */
const NETWORK_DISCOUNT = 0.3;

export const cents = (amount: number) => Math.round(amount * 100) / 100;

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
};

export const visitTo = (provider: CareProvider): Work => {
  const { care } = mainSpecialty(provider);
  return { care, price: visits[care] };
};

export function networkOf({ contract, networks }: Payer, provider: CareProvider): NetworkCode {
  if (!provider.networks.some(network => networks.includes(network))) return 'OON';
  if (!hasLevels(contract)) return 'INN';
  return provider.isPreferred ? 'Tier1' : 'Tier2';
}

/** Who has a supplement may go to anybody. Other plans without a second column pay nothing outside of their network. */
function priceIn(contract: string, care: Care, network: NetworkCode): Price {
  const { priceList } = termsOf(contract);
  const [first = 'no', ...others] = priceList.prices[care];
  if (network === 'Tier2') return others[0] ?? first;
  if (network !== 'OON' || priceList === supplement) return first;
  return others.at(-1) ?? 'no';
}

/** What the member pays of a bill as things stand today. Nobody knows if the provider doesn't name a price. */
export function shareOf(
  payer: Payer,
  provider: CareProvider,
  { care, price }: Work,
  network: NetworkCode = networkOf(payer, provider),
): Share | undefined {
  if (provider.priceLevel === undefined || price === undefined) return undefined;
  const discount = network === 'OON' ? 0 : NETWORK_DISCOUNT;
  const total = cents(price * provider.priceLevel * (1 - discount));
  const planPrice = priceIn(payer.contract, care, network);
  if (planPrice === 'no') return { network, total, member: total, towardDeductible: 0 };
  const { deductible, outOfPocket } = payer.limitsIn(network);
  const most = outOfPocket ? leftOf(outOfPocket) : total;
  if (planPrice.startsWith('$')) {
    const member = Math.min(Number(planPrice.slice(1)), total, most);
    return { network, total, member: cents(member), towardDeductible: 0 };
  }
  const first = Math.min(deductible ? leftOf(deductible) : 0, total, most);
  const part = ((total - first) * Number.parseInt(planPrice, 10)) / 100;
  return { network, total, member: cents(Math.min(first + part, most)), towardDeductible: cents(first) };
}
