import { creatorOf } from '@/slices/actions';
import { flow } from '@/slices/flowMiddleware';
import { getSummaryPageItems } from '../events';
import { unboxYourPlan } from '../state';
import { stepRecord } from '../useRecordStep';

const MOMENT = 2000;

/**
 * Reports after a short delay that all tasks are completed, even if the member has moved on, but never after another
 * member has signed in.
 */
export const tellAllDone = creatorOf<{ writeTime?: () => string }>('TELL_ALL_DONE');

flow(tellAllDone, async (rules, { wait, dispatch, getState }) => {
  if (!(await wait(MOMENT))) return undefined;
  const event = getSummaryPageItems().find(({ subSubCapability }) => subSubCapability === 'UBYP_COMPLETE');
  dispatch(unboxYourPlan.actions.postRecordEventRequest(stepRecord(getState(), event, rules)));
  return undefined;
});
