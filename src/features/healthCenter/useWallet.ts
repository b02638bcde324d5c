import { useSelector } from 'react-redux';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { NavigationService } from '@/navigation/NavigationService';

/** Leads to the member's rewards. Dental plans have none, and nothing leads there. */
export function useWallet() {
  const isDentalOnly = useSelector((root: object) => getMemberContractPlanName(root).isDentalOnly);
  return isDentalOnly ? undefined : () => NavigationService.navigate('rewardsCenter');
}
