import type { MemberFlag, MemberFlags } from '@/services/member/configuration';
import { planKind } from '@/services/member/planKind';
import { dashboard } from '../dashboard';
import { getCaregiverStatus, getPrimaryUser, isPersonalRepresentative } from './contracts';

const NO_FLAGS: MemberFlags = {};

/** What kind of plan and member this session is about. Empty until the configuration has loaded. */
export function getMemberContractPlanName(root: object): MemberFlags {
  const { config, getDelegateConfigSuccess } = dashboard.read(root);
  return config?.flags ?? getDelegateConfigSuccess?.flags ?? NO_FLAGS;
}

/** The law that applies to the plan. */
export const getPlanKind = (root: object) => planKind(getMemberContractPlanName(root));

const flag = (name: MemberFlag) => (root: object) => Boolean(getMemberContractPlanName(root)[name]);

/**
 * Whether the plan's own record says that it is a Medicare plan. Use this only where texts, videos or forms
 * follow that record; everything else uses `getOrvStatus`, which is known from sign-in on.
 */
export const getMedicareStatus = flag('medicare');
/** Retired members whose former employer pays for their Medicare plan. */
export const getEgwpStatus = flag('isEgwp');
export const getDSNPStatus = flag('isDsnp');
export const getMyVaskaConnectedCareStatus = flag('isMyVaskaConnectedCare');
/** True if the contract is the member's own. */
export const getSubscriberStatus = flag('isSubscriber');
/** True once the member has answered the yearly questions about their health. */
export const getHRAStatus = flag('hraCompleted');

/** True if the member sees somebody else's plan with that person's permission. */
export const getDelegateStatus = (root: object) => Boolean(getPrimaryUser(root)?.role?.includes('DEL'));

/** True if the member legally represents somebody, like a parent. */
export const getGuardianStatus = (root: object) => getCaregiverStatus(root) && isPersonalRepresentative(root);
