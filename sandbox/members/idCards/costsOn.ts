import type { VirtualCard } from '../../../src/services/member/idCard';
import type { Plan } from '../plans';
import { priceOf, termsOf } from '../planTerms';

const limit = (amount?: number) => (amount === undefined ? undefined : `$${amount.toLocaleString('en-US')}`);

/** What a visit costs, and when the plan begins to pay. Dental plans have neither on their cards. */
export function costsOn(plan?: Plan): VirtualCard {
  const { contractNumber, planInclude } = plan?.contract ?? {};
  if (planInclude === 'Dental') return {};
  // Prices are those of the best tier, and so are the limits.
  const { INN, Tier1 = INN, OON } = termsOf(contractNumber).limits;
  return {
    pcpBenefit: priceOf(contractNumber, 'visit'),
    virtualVisitBenefit: priceOf(contractNumber, 'free'),
    virtualVisitSpecialist: priceOf(contractNumber, 'visit'),
    specialistBenefit: priceOf(contractNumber, 'specialist'),
    uccBenefit: priceOf(contractNumber, 'urgent'),
    healthDedInn: limit(Tier1?.deductible),
    healthDedOon: limit(OON?.deductible),
    healthOopInn: limit(Tier1?.outOfPocket),
    healthOopOon: limit(OON?.outOfPocket),
  };
}
