import type { AddressRight } from '../../src/services/member/account';
import { type Asking, refuse } from '../answering';
import { mayChange, openDelegation, openPlan } from '../members/openPlan';
import { countTry, minutesLocked } from '../post/tries';

/** Refuses changes by those who may only view the plan. */
export function checkMayChange(asking: Asking) {
  if (!mayChange(asking)) throw refuse(451);
}

/**
 * Helpers can't change where codes are sent, by email, text or letter, nor who else gets access. With either, they
 * could get into the member's own account, or stay in it.
 */
export function checkIsOwn(asking: Asking) {
  if (openDelegation(asking)) throw refuse(451);
}

/** Allows ten at a time, and more after a while, so that nobody uses up what all members need. */
export function countFor({ member }: Asking, what: string) {
  const counted = { memberNumber: `${what} of ${member.memberNumber}`, most: 10 };
  if (minutesLocked(counted)) throw refuse(403, `Too many ${what} for now`);
  countTry(counted, false);
}

/** Limits invitations: they go to any address, and nobody may flood others with emails from the plan. */
export function checkMayInvite(asking: Asking) {
  checkIsOwn(asking);
  countFor(asking, 'invitations');
}

/** The same rule for pages, which then don't offer any changes. */
export const ownRight = (asking: Asking) => (openDelegation(asking) ? 'view' : 'edit');

/** Whether the member can change their address in the app, or who can do it for them. */
export function addressRight(asking: Asking): AddressRight {
  const { isGroup, isDentalOnly, isOnExchange } = openPlan(asking)?.flags ?? {};
  if (openDelegation(asking)) return 'view';
  if (isGroup) return 'contactEmployerAddressMessage';
  if (isDentalOnly) return 'editLinkOut';
  return isOnExchange ? 'onExchangeChangeAddressMessage' : 'edit';
}
