import type { AccountRequest } from '@/services/member/account';
import { creatorOf } from '@/slices/actions';

export const actionMyAccountRequest = creatorOf<AccountRequest>('ACTION_MY_ACCOUNT_REQUEST');

/**
 * Whose account to fetch again. Members' own requests name nobody, as the page's own do: with a different
 * request, the page would keep the old answer.
 */
export const sameAccount = (request?: AccountRequest): AccountRequest =>
  request?.partyId ? { partyId: request.partyId } : {};

/** Fetches contact data again, so that every page that shows it is up to date. */
export const readAgain = (_answer: unknown, request?: AccountRequest) => [
  actionMyAccountRequest(sameAccount(request)),
];

export const readAgainWhenAnswered = (answer: unknown, request?: AccountRequest) =>
  answer ? readAgain(answer, request) : [];
