import type { MemberFlag, MemberFlags } from '@/services/member/configuration';
import { planKind } from '@/services/member/planKind';
import { dashboard } from '../dashboard';
import { getCaregiverStatus, getPrimaryUser, isPersonalRepresentative } from './contracts';

const NO_FLAGS: MemberFlags = {};

/** What kind of plan and member this session is about. Nothing is known before the configuration has come. */
export function getMemberContractPlanName(root: object): MemberFlags {
  const { config, getDelegateConfigSuccess } = dashboard.read(root);
  return config?.flags ?? getDelegateConfigSuccess?.flags ?? NO_FLAGS;
}

/** Which law the plan is under. */
export const getPlanKind = (root: object) => planKind(getMemberContractPlanName(root));

const flag = (name: MemberFlag) => (root: object) => Boolean(getMemberContractPlanName(root)[name]);

/**
 * Whether the open plan is under Medicare, as the plan's own record says. Only where its texts, films or forms follow that
 * record; everything else asks `getOrvStatus`, which is known from the sign-in on.
 */
export const getMedicareStatus = flag('medicare');
/** Retired members whose former employer pays for their Medicare plan. */
export const getEgwpStatus = flag('isEgwp');
export const getDSNPStatus = flag('isDsnp');
export const getMyVaskaConnectedCareStatus = flag('isMyVaskaConnectedCare');
/** True for whom the contract belongs to. */
export const getSubscriberStatus = flag('isSubscriber');
/** True once the member has answered the yearly questions about their health. */
export const getHRAStatus = flag('hraCompleted');

/** True for who sees somebody else's plan because that person allowed it. */
export const getDelegateStatus = (root: object) => Boolean(getPrimaryUser(root)?.role?.includes('DEL'));

/** True for who speaks for somebody by law, such as a parent. */
export const getGuardianStatus = (root: object) => getCaregiverStatus(root) && isPersonalRepresentative(root);
