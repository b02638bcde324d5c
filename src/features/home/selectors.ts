import { createSelector } from '@reduxjs/toolkit';
import { getOrvStatus } from '@/member/contracts';
import { dashboard } from '@/member/dashboard';
import { getEgwpStatus } from '@/member/memberFlags';
import { getRoute } from '@/services/route';

/** The home of the digital platform also serves everybody on Medicare. */
export const getHomeLayout = (root: object) =>
  getRoute() === 'digital' || getOrvStatus(root) || getEgwpStatus(root) ? 'navredesign' : 'dashboard';

/** The cards of the care plan that the member is not done with. */
export const getCards = createSelector(
  [
    (root: object) => dashboard.read(root).carouselSuccess?.data?.tasks,
    (root: object) => dashboard.read(root).limitedDeleteArr,
  ],
  (tasks, done) => {
    const ids = new Set(done.map(({ taskId }) => taskId));
    return (tasks ?? []).filter(({ taskId }) => !taskId || !ids.has(taskId));
  },
);
