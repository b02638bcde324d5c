import { useSelector } from 'react-redux';
import { getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { hasYearlyTexts } from '@/member/plan/medicareYears';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { planYear } from '@/member/plan/planYear';
import { useTexts } from '@/member/texts';
import { programTexts } from './programTexts';

/** The plan's texts about its nurses for this member. */
export function useProgramTexts() {
  const texts = useTexts('careManagement');
  const isMedicare = useSelector(getOrvStatus);
  const { planEffectiveDate } = useSelector(getCurrentSelectedContract) ?? {};
  const { isMedSupp } = useSelector(getMemberContractPlanName);
  const isYearly = isMedicare && !isMedSupp && hasYearlyTexts(planEffectiveDate);
  return programTexts(texts, { isMedicare, year: isYearly ? planYear(texts.currentEffectiveYr) : undefined });
}
