import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';

/** What the screens look for after a failure. */
const failed = (): 'Error' => 'Error';

const KNOWN_FAILURES = [400, 401, 404, 500, 503];

/** "1234" after a failure that the back end has a status for. */
const byStatus = ({ status, ok }: ServiceResponse): '1234' | '' =>
  ok || KNOWN_FAILURES.includes(Number(status)) ? '1234' : '';

/** For the current message centre. */
export const quiet = { passes: 'ok+body', fails: failed } as const satisfies Partial<Call>;

/** For the older one: its failures are reported. */
export const reporting = {
  fails: byStatus,
  delegates: true,
  reports: 'An error has occured',
} as const satisfies Partial<Call>;
