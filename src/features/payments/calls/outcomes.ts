import { paymentFailure } from '@/member/payments/paymentFailure';
import type { Confirmation } from '@/services/member/payments';
import type { ServiceResponse } from '@/services/response';
import { actionType, creatorOf } from '@/slices/actions';

export const isAnswered = ({ status }: ServiceResponse) => String(status) === '200';

/** The creator of a request that is declared in another table. */
export const requestOf = <Payload = undefined>(creator: string) => creatorOf<Payload>(actionType(creator));

/**
 * For calls that report success as one word in the body. With any other word, nothing was done, and the body says why.
 */
export const confirmedBy = (word: string) =>
  ({
    writes: 'sets',
    passes: (response: ServiceResponse<Confirmation>) =>
      isAnswered(response) && response.data?.data?.systemStatus?.statusDescription?.toLowerCase() === word,
    fails: (response: ServiceResponse<Confirmation>, root: object) =>
      isAnswered(response) ? (response.data ?? null) : paymentFailure(response, root),
  }) as const;
