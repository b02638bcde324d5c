import { createSelector } from 'reselect';
import { getIsRenewalOpen, getIsRenewed } from '@/features/prebill/state';
import { dashboard } from '@/member/dashboard';
import { getOrvStatus } from '@/member/plan/contracts';
import { getEgwpStatus } from '@/member/plan/memberFlags';
import type { CarePlanTask } from '@/services/member/carePlan';
import { getRoute } from '@/services/platform';

/** Everybody on Medicare also has the digital platform's home. */
export const getHomeLayout = (root: object) =>
  getRoute() === 'digital' || getOrvStatus(root) || getEgwpStatus(root) ? 'navredesign' : 'dashboard';

/**
 * The cards of the care plan, without those that the member has removed. Renewing the plan has its own row next to the
 * premium.
 */
export const getCards = createSelector(
  [
    (root: object) => dashboard.read(root).carouselSuccess?.data?.tasks,
    (root: object) => dashboard.read(root).limitedDeleteArr,
    (root: object) => getIsRenewed(root) || getIsRenewalOpen(root),
  ],
  (tasks, done, isRenewalTold) => {
    const ids = new Set(done.map(({ taskId }) => taskId));
    const isDone = ({ taskId, data }: CarePlanTask) =>
      (taskId && ids.has(taskId)) || (isRenewalTold && data?.link === 'RenewMyPlan');
    return (tasks ?? []).filter(task => !isDone(task));
  },
);
