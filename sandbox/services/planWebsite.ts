import { sessionOperations } from '../../src/services/member/session';
import { type Asking, answer } from '../answering';
import { openPlan } from '../members/openPlan';

/** Signs the member in to the plan's website. */
const enter = (asking: Asking) => {
  // Refuses members who can't see this plan any more.
  openPlan(asking);
  return {};
};

answer(sessionOperations, { mobApi: enter, ssmCookiePolling: enter });
