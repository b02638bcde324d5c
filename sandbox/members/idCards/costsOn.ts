import type { VirtualCard } from '../../../src/services/member/idCard';
import type { Plan } from '../plans';
import { ownLimitsOf, priceOf, termsOf } from '../planTerms';

const limit = (amount?: number) => (amount === undefined ? undefined : `$${amount.toLocaleString('en-US')}`);

/** The costs of a visit, and the plan's limits. Cards of dental plans have neither. */
export function costsOn(plan?: Plan): VirtualCard {
  const { contractNumber, planInclude } = plan?.contract ?? {};
  if (planInclude === 'Dental') return {};
  const own = ownLimitsOf(contractNumber);
  const { OON } = termsOf(contractNumber).limits;
  return {
    pcpBenefit: priceOf(contractNumber, 'visit'),
    virtualVisitBenefit: priceOf(contractNumber, 'video'),
    virtualVisitSpecialist: priceOf(contractNumber, 'video'),
    specialistBenefit: priceOf(contractNumber, 'specialist'),
    uccBenefit: priceOf(contractNumber, 'urgent'),
    healthDedInn: limit(own.deductible),
    healthDedOon: limit(OON?.deductible),
    healthOopInn: limit(own.outOfPocket),
    healthOopOon: limit(OON?.outOfPocket),
  };
}
