import { contentOperations } from '@/services/member/content';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import type { Call } from '@/slices/call';

/** What the plan's editors have chosen for a member. Several slices store the answer: all use this row. */
export const getUbypPZNContentReq = {
  request: 'getUbypPZNContentRequest',
  success: 'getUbypPZNContentSuccess',
  failure: 'getUbypPZNContentFailure',
  keys: ['PZNContentFetching', 'PZNContentData', 'PZNContentError', 'PZNContentRequest'],
  service: contentOperations.getSupportPznContent,
  fails: () => STANDARD_FAILURE_TEXT,
} as const satisfies Call;
