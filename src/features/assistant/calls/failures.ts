import type { ServiceResponse } from '@/services/response';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';

const KNOWN = [400, 401, 404, 500, 503];

export const isKnownFailure = ({ status }: ServiceResponse) => KNOWN.includes(status ?? 0);

export const failureText = (response: ServiceResponse, otherwise: string) =>
  isKnownFailure(response) ? STANDARD_FAILURE_TEXT : otherwise;

/** For unexpected answers. */
export const unexpectedText = ({ data }: ServiceResponse) =>
  `Oops! Looks like we're having an unexpected error. \n${JSON.stringify(data ?? null)}`;
