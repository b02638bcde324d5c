import type { AddressRight } from '../../src/services/member/account';
import { type Asking, refuse } from '../answering';
import { openDelegation, openPlan } from '../members/openPlan';

/** Whoever may only look at somebody's plan changes nothing in it. */
export function checkMayChange(asking: Asking) {
  if (openDelegation(asking)?.access === 'view') throw refuse(451);
}

/** Whether the member changes their address in the app, or who else does it for them. */
export function addressRight(asking: Asking): AddressRight {
  const { access = 'edit' } = openDelegation(asking) ?? {};
  const { isGroup, isDentalOnly, isOnExchange } = openPlan(asking)?.flags ?? {};
  if (access !== 'edit') return access;
  if (isGroup) return 'contactEmployerAddressMessage';
  if (isDentalOnly) return 'editLinkOut';
  return isOnExchange ? 'onExchangeChangeAddressMessage' : 'edit';
}
