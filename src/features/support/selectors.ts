import { isDental } from '@/care/select/planType';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getMedicareStatus } from '@/member/plan/memberFlags';
import { getRoute } from '@/services/platform';

export function getSupportLayout(root: object): 'redesign' | 'frog' {
  const { isDigitalPlatform, app } = getCurrentSelectedContract(root) ?? {};
  return isDigitalPlatform || (app === 'digital' && getRoute() === 'digital') ? 'redesign' : 'frog';
}

export type PlanType = 'Health' | 'Medicare' | 'Dental';

/** The kind of plan that determines the member's texts. */
export function getPlanType(root: object): PlanType {
  if (isDental(root)) return 'Dental';
  return getMedicareStatus(root) ? 'Medicare' : 'Health';
}
