import { creatorOf } from '@/slices/actions';
import { flow } from '@/slices/flowMiddleware';
import { getSummaryPageItems } from '../events';
import { unboxYourPlan } from '../state';
import { stepRecord } from '../useRecordStep';

const MOMENT = 2000;

/**
 * Tells the plan a moment later that all first steps are done, also when the member has gone on; never in the name of
 * the next one.
 */
export const tellAllDone = creatorOf<{ writeTime?: () => string }>('TELL_ALL_DONE');

flow(tellAllDone, async (rules, { wait, dispatch, getState }) => {
  if (!(await wait(MOMENT))) return undefined;
  const event = getSummaryPageItems().find(({ subSubCapability }) => subSubCapability === 'UBYP_COMPLETE');
  dispatch(unboxYourPlan.actions.postRecordEventRequest(stepRecord(getState(), event, rules)));
  return undefined;
});
