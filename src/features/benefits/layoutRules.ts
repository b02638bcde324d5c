import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getRoute } from '@/services/platform';

export const getBenefitsLayout = (root: object) =>
  getCurrentSelectedContract(root)?.isDigitalPlatform || getRoute() === 'digital' ? 'frognew' : 'legacy';
