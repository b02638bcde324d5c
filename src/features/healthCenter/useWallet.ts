import { useSelector } from 'react-redux';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { NavigationService } from '@/navigation/NavigationService';

/** Opens the member's rewards. Undefined for dental plans, which have none. */
export function useWallet() {
  const isDentalOnly = useSelector((root: object) => getMemberContractPlanName(root).isDentalOnly);
  return isDentalOnly ? undefined : () => NavigationService.navigate('rewardsCenter');
}
