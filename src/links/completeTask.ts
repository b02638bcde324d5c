import type { Store } from 'redux';
import { dashboard } from '@/member/dashboard';
import type { CarePlanTask } from '@/services/member/carePlan';
import { ask } from '@/slices/flowMiddleware';
import { taskUpdate } from './taskAction';

const { changeLimitedDeleteArr, deleteCarePlanTaskRequest } = dashboard.actions;

/**
 * Tells the back end that the member has finished with a card, and then removes it from the home. Until that
 * is done, the next card stays in place, so that a second tap does nothing to it.
 */
export async function completeTask(
  task: CarePlanTask,
  status: string,
  { dispatch, getState }: Store<object>,
) {
  if (dashboard.read(getState()).deleteTaskFetching) return;
  const outcome = await ask({ dispatch }, deleteCarePlanTaskRequest(taskUpdate(task, status)));
  if (outcome.ended !== 'succeeded') return;
  const { limitedDeleteArr } = dashboard.read(getState());
  dispatch(changeLimitedDeleteArr([...limitedDeleteArr, { taskId: task.taskId || null }]));
}
