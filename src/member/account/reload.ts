import type { AccountRequest } from '@/services/member/account';
import { creatorOf } from '@/slices/actions';

export const actionMyAccountRequest = creatorOf<AccountRequest>('ACTION_MY_ACCOUNT_REQUEST');

/**
 * Whose account is read again. One's own is named by nobody: a question that differs from the page's would leave the
 * page with the old answer.
 */
export const sameAccount = (request?: AccountRequest): AccountRequest =>
  request?.partyId ? { partyId: request.partyId } : {};

/** Every page that shows contact data sees a change without asking for it. */
export const readAgain = (_answer: unknown, request?: AccountRequest) => [
  actionMyAccountRequest(sameAccount(request)),
];

export const readAgainWhenAnswered = (answer: unknown, request?: AccountRequest) =>
  answer ? readAgain(answer, request) : [];
