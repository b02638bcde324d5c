import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';

/** The value that the screens check after a failure. */
const failed = (): 'Error' => 'Error';

const KNOWN_FAILURES = [400, 401, 404, 500, 503];

/** "1234" if the back end answered with a known status, otherwise an empty text. */
const byStatus = ({ status, ok }: ServiceResponse): '1234' | '' =>
  ok || KNOWN_FAILURES.includes(Number(status)) ? '1234' : '';

/** For the current message centre. */
export const quiet = { passes: 'ok+body', fails: failed } as const satisfies Partial<Call>;

/** For the older message centre, whose failures are reported. */
export const reporting = {
  fails: byStatus,
  delegates: true,
  reports: 'An error has occured',
} as const satisfies Partial<Call>;
