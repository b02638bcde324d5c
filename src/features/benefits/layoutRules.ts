import { getCurrentSelectedContract } from '@/member/contracts';
import { getRoute } from '@/services/route';

export const getBenefitsLayout = (root: object) =>
  getCurrentSelectedContract(root)?.isDigitalPlatform || getRoute() === 'digital' ? 'frognew' : 'legacy';
