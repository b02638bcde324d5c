import type { Dispatch } from '@reduxjs/toolkit';
import { dashboard } from '@/member/dashboard';
import type { CarePlanTask } from '@/services/member/carePlan';
import { taskUpdate } from './taskAction';

const { changeLimitedDeleteArr, deleteCarePlanTaskRequest } = dashboard.actions;

/** Takes a card off the home and tells the back end that the member is done with it. */
export function completeTask(task: CarePlanTask, status: string, dispatch: Dispatch, root: object) {
  const { limitedDeleteArr } = dashboard.read(root);
  dispatch(changeLimitedDeleteArr([...limitedDeleteArr, { taskId: task.taskId || null }]));
  dispatch(deleteCarePlanTaskRequest(taskUpdate(task, status)));
}
