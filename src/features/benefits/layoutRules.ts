import { getRoute } from '@/services/route';
import { getCurrentSelectedContract } from '@/session/contracts';

export const getBenefitsLayout = (root: object) =>
  getCurrentSelectedContract(root)?.isDigitalPlatform || getRoute() === 'digital' ? 'frognew' : 'legacy';
