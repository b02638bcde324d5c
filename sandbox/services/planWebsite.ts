import { sessionOperations } from '../../src/services/member/session';
import { type Asking, answer } from '../answering';
import { openPlan } from '../members/openPlan';

/** Signs the member in on the plan's own pages. */
const enter = (asking: Asking) => {
  // Refuses whoever may not see this plan any more.
  openPlan(asking);
  return {};
};

answer(sessionOperations, { mobApi: enter, ssmCookiePolling: enter });
