import type { CarePlanTask } from '@/services/member/carePlan';

/** Either field may tell how far a task is, in any case of letters. */
const isIn =
  (state: string) =>
  ({ status, taskStatus }: CarePlanTask) =>
    [status, taskStatus].some(given => given?.toLowerCase() === state);

export const isAvailable = isIn('available');
export const isCompleted = isIn('completed');
