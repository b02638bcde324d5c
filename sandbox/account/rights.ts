import type { AddressRight } from '../../src/services/member/account';
import { type Asking, refuse } from '../answering';
import { openDelegation, openPlan } from '../members/openPlan';
import { countTry, minutesLocked } from '../post/tries';

/** Whoever may only look at somebody's plan changes nothing in it. */
export function checkMayChange(asking: Asking) {
  if (openDelegation(asking)?.access === 'view') throw refuse(451);
}

/**
 * Who acts for a member never decides where codes go, by email, text or letter, nor who else gets in: either would open
 * the member's own account to them, or keep it open.
 */
export function checkIsOwn(asking: Asking) {
  if (openDelegation(asking)) throw refuse(451);
}

/** Ten at once, and the next ones after a while: nobody takes from others what all of them need. */
export function countFor({ member }: Asking, what: 'invitations' | 'visits' | 'summaries') {
  const counted = { memberNumber: `${what} of ${member.memberNumber}`, most: 10 };
  if (minutesLocked(counted)) throw refuse(403, `Too many ${what} for now`);
  countTry(counted, false);
}

/** Invitations go to whomever the member names: nobody floods others with mail in the plan's name. */
export function checkMayInvite(asking: Asking) {
  checkIsOwn(asking);
  countFor(asking, 'invitations');
}

/** The same for pages, which then offer no change. */
export const ownRight = (asking: Asking) => (openDelegation(asking) ? 'view' : 'edit');

/** Whether the member changes their address in the app, or who does it for them. */
export function addressRight(asking: Asking): AddressRight {
  const { isGroup, isDentalOnly, isOnExchange } = openPlan(asking)?.flags ?? {};
  if (openDelegation(asking)) return 'view';
  if (isGroup) return 'contactEmployerAddressMessage';
  if (isDentalOnly) return 'editLinkOut';
  return isOnExchange ? 'onExchangeChangeAddressMessage' : 'edit';
}
