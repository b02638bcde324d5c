import { getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { getEgwpStatus } from '@/member/plan/memberFlags';

const isDigital = (root: object) => getCurrentSelectedContract(root)?.isDigitalPlatform === true;

export const getClaimsLayout = (root: object) =>
  isDigital(root) || getOrvStatus(root) || getEgwpStatus(root) ? 'frognew' : 'legacy';

/** Medicare members get the newer claims, but the older appeals and authorizations. */
export const getAppealsLayout = (root: object) =>
  isDigital(root) && !getOrvStatus(root) ? 'frognew' : 'frog';
