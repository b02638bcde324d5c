import type { Asking } from '../answering';
import { day, isoDay } from './days';
import { openDelegation, openPlan } from './openPlan';

/**
 * The planning center invites members from a year before their 65th birthday until a year after it, because those who
 * have missed their sign-up need it most.
 */
export function isNearMedicare(asking: Asking) {
  const { medicare, isEgwp } = openPlan(asking)?.flags ?? {};
  if (openDelegation(asking) || medicare || isEgwp) return false;
  const birth = isoDay(asking.member.birthDate);
  return birth <= day({ years: -64 }) && birth > day({ years: -66 });
}

export const is65 = ({ member }: Pick<Asking, 'member'>) => isoDay(member.birthDate) <= day({ years: -65 });
