import type { CarePlanTask } from '@/services/member/carePlan';

/** Either field may contain the state of a task, in upper or lower case. */
const isIn =
  (state: string) =>
  ({ status, taskStatus }: CarePlanTask) =>
    [status, taskStatus].some(given => given?.toLowerCase() === state);

export const isAvailable = isIn('available');
export const isCompleted = isIn('completed');
