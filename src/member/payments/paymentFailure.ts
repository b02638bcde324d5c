import type { ServiceResponse } from '@/services/response';
import { getPrimaryUser } from '../plan/contracts';

/** What is kept of a payment call that failed. Never the request: it may name a card. */
export interface PaymentFailureRecord {
  message: string;
  /** "" when no answer came. */
  statusCode: number | '';
  problem: string | null;
  responseURL: string | null;
  cipid?: string;
  loggedInPartyId?: string;
}

type Refusal = { status?: { message?: string | null } | null } | null | undefined;

export function paymentFailure(response: ServiceResponse, root: object): PaymentFailureRecord {
  const { status, problem, responseURL } = response;
  const data = response.data as Refusal;
  const { cipid, loggedInPartyId } = getPrimaryUser(root) ?? {};
  return {
    message: data?.status?.message ?? 'No Data',
    statusCode: status ?? '',
    problem: problem ?? null,
    responseURL: responseURL ?? null,
    cipid,
    loggedInPartyId,
  };
}
