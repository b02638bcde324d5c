import type { ServiceResponse } from '@/services/response';
import { getPrimaryUser } from '../plan/contracts';

/** What is kept about a failed payment call. Never the request, as it may contain a card. */
export interface PaymentFailureRecord {
  message: string;
  /** "" if there was no answer. */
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
