import type { Asking } from '../answering';
import { day, isoDay } from './days';
import { openDelegation, openPlan } from './openPlan';

/** From a year before their 65th birthday until sign-up for Medicare closes, the planning center invites members. */
export function isNearMedicare(asking: Asking) {
  if (openDelegation(asking) || openPlan(asking)?.flags.medicare) return false;
  const birth = isoDay(asking.member.birthDate);
  return birth <= day({ years: -64 }) && birth > day({ years: -65, months: -3 }).replace(/..$/, '01');
}

export const is65 = ({ member }: Pick<Asking, 'member'>) => isoDay(member.birthDate) <= day({ years: -65 });
